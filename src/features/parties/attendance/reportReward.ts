import { TICKET_IDS } from '@/api/items/records';
import type { SecondAttendanceReward } from '@/api/secondAnniversary/records';
import { trackEvent } from '@/session';

const ACTION = 'Anniv4_Attendance';

/** What the day has brought, for the statistics of the party. */
export function reportReward({ item, itemId, amount }: SecondAttendanceReward) {
  if (item === 'cube') trackEvent('Earn_Cube', ACTION, undefined, amount);
  else if (item === 'coin') trackEvent('Earn_Pop', ACTION, undefined, amount);
  else if (itemId === TICKET_IDS.ride) trackEvent('Get_Anniv4_Ticket', ACTION, itemId, amount);
  else if (itemId === TICKET_IDS.expiredRide)
    trackEvent('Get_Expired_Anniv4_Ticket', ACTION, undefined, amount);
}

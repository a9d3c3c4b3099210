import { expiredRideTicket, rideTicket } from '../../fidgets/tickets.ts';
import type { Kuji } from './Kuji.ts';

export const fourthAnniversaryKujis: readonly Kuji[] = [
  {
    id: 61,
    event: 'fourthAnniversary',
    ticket: rideTicket,
    welcomeTickets: 2,
    prizes: [
      { itemId: 219, weight: 6 },
      { pop: 500, weight: 26 },
      { itemId: 44, weight: 8 },
      { cube: 3, weight: 12 },
      { itemId: 35, weight: 8 },
      { cube: 10, weight: 2 },
    ],
    consolation: { itemId: expiredRideTicket, weight: 38 },
  },
];

import type { AdventCalendarDay } from '@/api/adventCalendars';
import type { useDoorOpening } from './useDoorOpening';

export interface DoorModalProps {
  adventCalendarDay: AdventCalendarDay;
  opening: ReturnType<typeof useDoorOpening>;
  /** Does nothing while the modal is locked. */
  closeAdventCalendarDayModal: () => void;
  setShouldLockCloseModal: (isLocked: boolean) => void;
}

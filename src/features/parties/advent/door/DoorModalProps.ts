import type { AdventCalendarDay } from '@/api/adventCalendars';

export interface DoorModalProps {
  adventCalendarDay: AdventCalendarDay;
  /** Does nothing while the modal is locked. */
  closeAdventCalendarDayModal: () => void;
  setShouldLockCloseModal: (isLocked: boolean) => void;
  /** Loads the calendar again. */
  getInitialState: () => Promise<void>;
}

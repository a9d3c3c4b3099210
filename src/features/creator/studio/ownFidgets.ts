import { lastSeen } from '@/ui/page/lastSeen';

/** The name under which the studio keeps what it showed last. */
export const OWN_FIDGETS = 'own fidgets';

/** A list without what was just handed in would look as if that were lost. */
export const forgetOwnFidgets = () => lastSeen().delete(OWN_FIDGETS);

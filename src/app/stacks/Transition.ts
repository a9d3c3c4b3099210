/**
 * How a screen appears: `scaleIn` begins at nothing, `scaleFromCenter` near the full size. It disappears the same way, in
 * reverse; after `none`, it fades out.
 */
export type Transition = 'none' | 'scaleFromCenter' | 'slide' | 'scaleIn' | 'fadeFromBottom' | 'fade';

/** Whether an edge swipe closes a screen. For routes without this setting, the platform decides. */
export type BackSwipe = 'on' | 'off';

export const TRANSITION_MS = 200;

/**
 * How a screen appears; it disappears the same way, in reverse. A screen with `none` appears at once, but fades out.
 * `scaleIn` grows from nothing, `scaleFromCenter` from nearly the full size; in browsers, `scaleFromCenter` rises instead.
 */
export type Transition = 'none' | 'scaleFromCenter' | 'slide' | 'scaleIn' | 'fadeFromBottom' | 'fade';

/** Whether an edge swipe closes a screen. For routes without this setting, the platform decides. */
export type BackSwipe = 'on' | 'off';

export const TRANSITION_MS = 200;

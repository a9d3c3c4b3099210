/** How a screen comes, and goes the same way back. */
export type Transition = 'none' | 'scaleFromCenter' | 'slide' | 'scaleIn' | 'fadeFromBottom' | 'fade';

/** The edge swipe that closes a screen; without a word the platform decides. */
export type BackSwipe = 'on' | 'off';

export const TRANSITION_MS = 200;

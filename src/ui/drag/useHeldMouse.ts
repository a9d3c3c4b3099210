/** A finger's touch belongs to the view where it began. */
export const useHeldMouse = (): object => ({});

/** Needed only in browsers. On phones a drag goes on outside its view anyway: a touch belongs to the view where it began. */
export const useMouseCapture = (): object => ({});

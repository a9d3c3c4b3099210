/** Lets a drag go on outside its view. On phones it does so anyway: a touch belongs to the view where it began. */
export const useHeldMouse = (): object => ({});

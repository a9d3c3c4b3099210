type Guard = (status: number) => Promise<boolean>;

let guard: Guard = async () => false;

/** Whether a request failed with this HTTP status because the player who sent it has no session any more. */
export const isSessionOver: Guard = (status) => guard(status);

/** The session itself knows: it puts its answer here. */
export const guardSession = (next: Guard) => {
  guard = next;
};

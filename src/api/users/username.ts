/** What a name can consist of; the rest of what is typed falls away. */
export const filterUsername = (typed: string) => typed.replace(/[^a-z0-9]/gi, '').toLowerCase();

export const isUsernameValid = (username: string) => username.length >= 3 && username.length <= 15;

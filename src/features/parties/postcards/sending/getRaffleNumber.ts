const digits = () => Array.from({ length: 4 }, () => 1 + Math.floor(Math.random() * 9)).join('');

/** A new postal number for a postcard of the raffle, like "3917-4286". It has no 0. */
export const getRaffleNumber = () => `${digits()}-${digits()}`;

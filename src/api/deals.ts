let deals = 0;

/** What is the player's and what is for sale stay as they were while this number stands. */
export const countDeals = () => deals;

/** To be called before something may change hands, and again after it. */
export const noteDeal = () => {
  deals += 1;
};

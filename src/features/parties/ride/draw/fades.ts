export const comeIn = [{ opacity: 0 }, {}];
export const goAway = [{}, { opacity: 0 }];

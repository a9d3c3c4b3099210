/** What a `PlayerRow` takes of its list. */
export const PLAYER_ROW = 76;

/** For `getItemLayout`: a list of nothing but such rows measures none of them. */
export const placePlayerRow = (_data: unknown, index: number) => ({
  length: PLAYER_ROW,
  offset: PLAYER_ROW * index,
  index,
});

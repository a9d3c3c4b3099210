let offset = 0;

/** Reads the header `Date` of an answer. Browsers hide it if the back end has another address than the page. */
export function noteAnswerDate(headers: Headers) {
  const date = Date.parse(headers.get('date') ?? '');
  if (!Number.isNaN(date)) offset = date - Date.now();
}

/**
 * The real time as far as it is known, by the back end's latest answer: the device's clock may be wrong by hours. Only good for
 * telling time zones apart, as answers can be old: for the game's clock see `live.now`.
 */
export const dateByAnswers = () => Date.now() + offset;

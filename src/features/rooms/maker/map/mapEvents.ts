import { NO_EVENT, START } from './MapDraft';

/** What can happen at a point of a map. */
export const mapEvents = [
  { type: NO_EVENT, text: 'NoMapEvent' },
  { type: START, text: 'GameStartPoint' },
] as const;

export const eventOf = (type: number) => mapEvents.find((event) => event.type === type) ?? mapEvents[0];

import { GAME_ID } from '../../../src/api/games/records.ts';
import type { Store } from '../../store/Store.ts';
import { QUIZZERS } from '../company/companions.ts';
import { keepCompany } from '../company/keepCompany.ts';
import { ResidentQuizzer } from './ResidentQuizzer.ts';

/** Residents join players who wait alone for a quiz. Returns a function that makes the residents leave. */
export const joinQuizzes = (store: Store, areResidentsOn: () => boolean): (() => void) =>
  keepCompany(store, areResidentsOn, {
    uids: QUIZZERS,
    maxResidentsPerRoom: 5,
    plays: (game) => game === GAME_ID.QUIZ,
    // Called when a resident has entered the room.
    startPlaying: (resident, call, room) => new ResidentQuizzer(store, resident, call, room.id),
  });

import type { AnyEndpoint } from '../frame/endpoint.ts';
import { answerTables } from '../frame/answerCall.ts';
import { tryTables } from '../frame/countTry.ts';
import { playerTables } from '../frame/Player.ts';
import type { TableSteps } from '../store/Database.ts';
import { app } from './app.ts';
import { clients, clientTables } from './clients.ts';
import { friendTables } from './friend/tables.ts';
import { users } from './users/index.ts';
import { userTables } from './users/tables.ts';

/** Every endpoint of the back end, one line for each area. */
export const endpoints: readonly AnyEndpoint[] = [...app, ...clients, ...users];

/** The areas' tables; a table stands after those it points to. */
export const tables: readonly TableSteps[] = [
  playerTables,
  answerTables,
  tryTables,
  clientTables,
  userTables,
  friendTables,
];

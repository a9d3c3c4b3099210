import type { AnyEndpoint } from '../frame/endpoint.ts';
import { answerTables } from '../frame/answerCall.ts';
import { playerTables } from '../frame/Player.ts';
import type { TableSteps } from '../store/Database.ts';
import { app } from './app.ts';
import { clients, clientTables } from './clients.ts';

/** Every endpoint of the back end, one line for each area. */
export const endpoints: readonly AnyEndpoint[] = [...app, ...clients];

/** The areas' tables; a table stands after those it points to. */
export const tables: readonly TableSteps[] = [playerTables, answerTables, clientTables];

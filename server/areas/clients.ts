import {
  INVALID_CLIENT_STATUS_CODE,
  REFRESHED_TOKEN_STATUS_CODE,
  TOKEN_EXPIRED_STATUS_CODE,
} from '../../src/api/auth/records.ts';
import type { ClientsEndpoints } from '../../src/api/clients/records.ts';
import { z } from 'zod';
import { endpointsOf } from '../frame/endpoint.ts';
import { text } from '../frame/request.ts';
import { findRenewedSession, findSession, noteUse, renewToken } from '../frame/sessions.ts';
import type { TableSteps } from '../store/Database.ts';

const endpoint = endpointsOf<ClientsEndpoints>();

export const clientTables: TableSteps = {
  name: 'clients',
  steps: [
    `CREATE TABLE clients (
       token TEXT PRIMARY KEY, uid INTEGER, push_token TEXT, os TEXT NOT NULL, app_version TEXT NOT NULL, region TEXT NOT NULL,
       is_signed_in INTEGER NOT NULL DEFAULT 0, seen_at INTEGER NOT NULL
     ) WITHOUT ROWID;
     CREATE INDEX clients_by_player ON clients (uid);`,
    // The table was only written, never read.
    'DROP TABLE clients;',
  ],
};

export const clients = [
  endpoint('POST /clients/init', {
    access: 'anyone',
    request: {
      clientToken: text(100),
      uidToken: text(200),
      pushToken: text(4096).nullish(),
      appVersion: text(30),
      model: text(200).nullish(),
      isTablet: z.boolean().nullish(),
      osVersion: z.union([z.number(), text(100)]).nullish(),
      osName: text(50),
      deviceRegionCode: text(20),
      timezone: text(100),
      launchFirstTime: z.boolean().nullish(),
    },
    run: ({ store, request }) => {
      const { clientToken, uidToken, deviceRegionCode, timezone } = request;
      const deviceRegion = deviceRegionCode === 'KR' || timezone === 'Asia/Seoul' ? 'KR' : 'US';
      const session = findSession(store, uidToken) ?? findRenewedSession(store, uidToken);
      const regionCode = session?.regionCode ?? deviceRegion;
      // For tests: `npm run world -- refuse-clients` sets the status with which every app is refused.
      const refusal = Number(store.setting('refuse-clients') ?? 0);
      if (refusal) return { statusCode: refusal, uidToken, regionCode };
      // No session has this token, or one that can only set a new password.
      if (uidToken !== '' && session?.purpose !== 'play')
        return { statusCode: TOKEN_EXPIRED_STATUS_CODE, uidToken, regionCode };
      // The player signed in on another device. A session with an empty `client` fits every device.
      if (session && session.client !== '' && session.client !== clientToken) {
        return { statusCode: INVALID_CLIENT_STATUS_CODE, uidToken, regionCode };
      }
      if (session) noteUse(store, session);
      const newest = session ? renewToken(store, session, uidToken) : '';
      return {
        statusCode: newest === uidToken ? 200 : REFRESHED_TOKEN_STATUS_CODE,
        uidToken: newest,
        regionCode,
      };
    },
  }),

  endpoint('POST /clients/updatePushToken', {
    access: 'anyone',
    request: { pushToken: text(4096), clientToken: text(100).min(1) },
    // Push tokens are not stored: this back end sends pushes only to apps that are connected to it.
    run: () => undefined,
  }),

  endpoint('POST /clients/lastLoggedIn', {
    request: { lastLoggedIn: z.boolean() },
    run: ({ store, player, request }) => {
      // The app reports this right before it signs out: its session must end, too.
      if (!request.lastLoggedIn) store.run('DELETE FROM sessions WHERE id = ?', player.sessionId);
    },
  }),
];

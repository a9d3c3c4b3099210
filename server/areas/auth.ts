import { TOKEN_EXPIRED_STATUS_CODE, type AuthEndpoints } from '../../src/api/auth/records.ts';
import { endpointsOf } from '../frame/endpoint.ts';
import { refuse } from '../frame/refuse.ts';

const endpoint = endpointsOf<AuthEndpoints>();

export const auth = [
  endpoint('POST /auth/validateToken', {
    access: 'anyone',
    run: ({ player }) => {
      if (!player) refuse(TOKEN_EXPIRED_STATUS_CODE);
    },
  }),
];

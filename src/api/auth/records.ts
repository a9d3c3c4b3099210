import type { Endpoint } from '../records';

export const REFRESHED_TOKEN_STATUS_CODE = 201;
export const OUTDATED_TOKEN_STATUS_CODE = 202;
/** The two status codes with which `/clients/init` ends a device's stored session. */
export const INVALID_CLIENT_STATUS_CODE = 521;
export const TOKEN_EXPIRED_STATUS_CODE = 522;

export interface AuthEndpoints {
  /** The app does not call it. */
  'POST /auth/validateToken': Endpoint<Record<string, unknown>>;
}

import { PROJECT } from './project.mjs';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

/** Makes an unsigned token: the emulator accepts it. */
function createIdToken(uid: string, seconds: number) {
  const now = Math.floor(Date.now() / 1000);
  const claims = {
    iss: `https://securetoken.google.com/${PROJECT}`,
    aud: PROJECT,
    sub: uid,
    user_id: uid,
    auth_time: now,
    iat: now,
    exp: now + seconds,
    firebase: { sign_in_provider: 'custom', identities: {} },
  };
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(claims)}.`;
}

/**
 * Answers requests of Firebase's library like Google's sign-in service, with sign-ins that last `seconds`. The back end's
 * token and the refresh token are simply the player's uid.
 */
export function answerSignIn(url: string, body: string, seconds: number): object {
  const expiresIn = String(seconds);
  if (url.includes('accounts:signInWithCustomToken')) {
    const { token } = JSON.parse(body) as { token: string };
    return { idToken: createIdToken(token, seconds), refreshToken: token, expiresIn };
  }
  if (url.includes('accounts:lookup')) {
    const { idToken } = JSON.parse(body) as { idToken: string };
    const claims = Buffer.from(idToken.split('.')[1] ?? '', 'base64url').toString();
    return { users: [{ localId: (JSON.parse(claims) as { sub: string }).sub }] };
  }
  const uid = new URLSearchParams(body).get('refresh_token') ?? '';
  return { access_token: createIdToken(uid, seconds), refresh_token: uid, expires_in: expiresIn };
}

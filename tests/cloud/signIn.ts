import { PROJECT } from './project.mjs';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

/** Unsigned: the emulator believes everybody. */
function tokenFor(uid: string, lasts: number) {
  const now = Math.floor(Date.now() / 1000);
  const said = {
    iss: `https://securetoken.google.com/${PROJECT}`,
    aud: PROJECT,
    sub: uid,
    user_id: uid,
    auth_time: now,
    iat: now,
    exp: now + lasts,
    firebase: { sign_in_provider: 'custom', identities: {} },
  };
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(said)}.`;
}

/**
 * What Google answers to Firebase's library about sign-ins that last so many seconds. The token of the back end, and the one
 * for the next sign-in, are the player's number.
 */
export function signIn(address: string, asked: string, lasts: number): object {
  const expiresIn = String(lasts);
  if (address.includes('accounts:signInWithCustomToken')) {
    const { token } = JSON.parse(asked) as { token: string };
    return { idToken: tokenFor(token, lasts), refreshToken: token, expiresIn };
  }
  if (address.includes('accounts:lookup')) {
    const { idToken } = JSON.parse(asked) as { idToken: string };
    const said = Buffer.from(idToken.split('.')[1] ?? '', 'base64url').toString();
    return { users: [{ localId: (JSON.parse(said) as { sub: string }).sub }] };
  }
  const uid = new URLSearchParams(asked).get('refresh_token') ?? '';
  return { access_token: tokenFor(uid, lasts), refresh_token: uid, expires_in: expiresIn };
}

import { endpoints } from '../areas/index.ts';
import { answerCall } from '../frame/answerCall.ts';
import { endSessions, startSession } from '../frame/sessions.ts';
import type { Store } from '../store/Store.ts';

/** Asks the back end's own endpoints as a player does, without the way over the network. */
export function callAs(store: Store, uid: number) {
  const token = startSession(store, uid, 'resident');
  const byRoute = new Map(endpoints.map((endpoint) => [`${endpoint.method} ${endpoint.path}`, endpoint]));
  return async <Reply>(route: string, input: object): Promise<Reply> => {
    const endpoint = byRoute.get(route);
    if (!endpoint) throw new Error(`there is no ${route}`);
    const answer = await answerCall(store, endpoint, {
      input,
      token,
      origin: '',
      requestKey: '',
      address: 'resident',
    });
    return JSON.parse(String(answer)) as Reply;
  };
}

export type CallBackEnd = ReturnType<typeof callAs>;

const callsByStore = new WeakMap<Store, Map<number, CallBackEnd>>();

/**
 * `callAs` for several residents. Ends the older sessions of each, such as one from before the server's restart. A resident
 * who trades, races and takes part in quizzes has only one session for all of these.
 */
export function callsOf(store: Store): (uid: number) => CallBackEnd {
  const calls = callsByStore.get(store) ?? new Map<number, CallBackEnd>();
  callsByStore.set(store, calls);
  return (uid) => {
    let call = calls.get(uid);
    if (!call) {
      endSessions(store, uid);
      calls.set(uid, (call = callAs(store, uid)));
    }
    return call;
  };
}

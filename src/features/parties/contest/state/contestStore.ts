import { createStore, useStore } from 'zustand';
import type {
  ContestInfo,
  ContestItemComment,
  ContestItemInfo,
  ContestUiResources,
  ContestVoteInfo,
} from '@/api/contest';
import { createStateUpdates } from '@/platform/createStateUpdates';

export interface Contest {
  contest: ContestInfo;
  contestUiResources: ContestUiResources;
  contestItems: readonly ContestItemInfo[];
}

interface ContestState extends ContestVoteInfo {
  /** Whose votes these are. */
  uid: number;
  /** The contest as it was last loaded. It is shown at once, while it loads again. */
  current: Contest | undefined;
  /** The line of text below the contest's search field. */
  notice: string;
  /** Whether the player has verified a phone number or email address: only then can they vote. Undefined until it is known. */
  verified: boolean | undefined;
}

const NOTHING: ContestState = {
  uid: 0,
  current: undefined,
  notice: '',
  verified: undefined,
  contestItemIds: [],
  availableCount: 0,
  todayMaxVotes: 0,
};

/** What the contest's list and the screens of its entries share: a vote on one of them shows on all. */
export const contestStore = createStore<ContestState>()(() => NOTHING);

/** The comments on each entry, as they were when the player left it. */
export const seenComments = new Map<number, readonly ContestItemComment[]>();

/** Called when the contest opens: clears what is stored here if it belongs to another player. */
export function clearOtherPlayersContest(uid: number) {
  if (contestStore.getState().uid === uid) return;
  contestStore.setState({ ...NOTHING, uid });
  seenComments.clear();
}

/** `beginLoad` is called before each request, `change` when the player changes something: see `createStateUpdates`. */
export const { beginLoad, change } = createStateUpdates<ContestState>((update) =>
  contestStore.setState(update),
);

export const useContest = <T>(selector: (state: ContestState) => T): T => useStore(contestStore, selector);

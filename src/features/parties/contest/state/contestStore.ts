import { createStore, useStore } from 'zustand';
import type {
  ContestInfo,
  ContestItemComment,
  ContestItemInfo,
  ContestUiResources,
  ContestVoteInfo,
} from '@/api/contest';
import { isSameRecord } from '@/platform/isSameRecord';

export interface Contest {
  contest: ContestInfo;
  contestUiResources: ContestUiResources;
  contestItems: readonly ContestItemInfo[];
}

interface ContestState extends ContestVoteInfo {
  /** Whose votes these are. */
  uid: number;
  /** What was seen last; it shows at once while the latest is on its way. */
  current: Contest | undefined;
  notice: string;
  /** Undefined until the back end has said it. */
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

/** What the contest and its entries show in common: a vote given here is seen there. */
export const contestStore = createStore<ContestState>()(() => NOTHING);

/** What was said about each entry when the player left it. */
export const seenComments = new Map<number, readonly ContestItemComment[]>();

/** Another player on this device begins with nothing. */
export function openContest(uid: number) {
  if (contestStore.getState().uid === uid) return;
  contestStore.setState({ ...NOTHING, uid });
  seenComments.clear();
}

/** Takes over what the back end says. The same again draws nothing: a player who has just come back would wait for it. */
export function learn(news: Partial<ContestState>) {
  const known = contestStore.getState();
  if (!isSameRecord({ ...known, ...news }, known)) contestStore.setState(news);
}

export const useContest = <T>(selector: (state: ContestState) => T): T => useStore(contestStore, selector);

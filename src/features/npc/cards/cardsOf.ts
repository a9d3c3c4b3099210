import type { NpcHubData, NpcInfo } from '@/api/npc/records';
import { shiftToLocalTime } from '@/i18n/time';

export type NpcKind = Exclude<keyof NpcHubData, 'EventNpcTrade'>;

export interface NpcCardEntry {
  kind: NpcKind;
  info: NpcInfo;
}

const momentOf = (time: string) => shiftToLocalTime(time).valueOf();

const isHere = ({ startAt, endAt }: NpcInfo, now: number) =>
  !startAt || !endAt || (momentOf(startAt) <= now && now <= momentOf(endAt));

/** Who is at home now, in the back end's order. Guests who only trade wait in the lobby. */
export function cardsOf(npcs: NpcHubData, now: number): NpcCardEntry[] {
  const { EventNpcTrade: _guests, ...residents } = npcs;
  return (Object.entries(residents) as [NpcKind, NpcInfo | undefined][]).flatMap(([kind, info]) =>
    info && isHere(info, now) ? [{ kind, info }] : [],
  );
}

/** When the next one comes or goes; Infinity when nobody does. */
export function nextChange(npcs: NpcHubData, now: number): number {
  const moments = Object.values(npcs)
    .flat()
    .flatMap(({ startAt, endAt }) => [momentOf(startAt), momentOf(endAt) + 1]);
  return Math.min(...moments.filter((moment) => moment > now));
}

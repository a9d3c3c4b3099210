import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { haptics } from '@/platform/haptics';
import type { Sprite } from '@/platform/sprite';
import { cellUnder, findShift, placeOf, type Cells, type Point } from './cells';
import { moveEntry } from './moveEntry';

interface Carried {
  from: number;
  to: number;
  start: Point;
  finger: Point;
  /** How far the list has scrolled under the finger since the entry was lifted. */
  scrolled: Point;
}

const GLIDE = { duration: 160 };
const AT_REST = { x: 0, y: 0, scale: 1, zIndex: 0 };

/**
 * Moves the entries of a list while one of them is carried: that one follows the finger, and those between its old and its
 * new place move aside. No entry is rendered again meanwhile.
 */
export function useReorder<T>(
  entries: readonly T[],
  keyOf: (entry: T) => string | number,
  cells: Cells,
  onReorder: (entries: T[]) => void,
  onSetDown?: (entry: T) => void,
) {
  const [sprites] = useState(() => new Map<string | number, Sprite>());
  const spriteAt = (index: number) => {
    const entry = entries[index];
    return entry && sprites.get(keyOf(entry));
  };
  const [isCarrying, setIsCarrying] = useState(false);
  const carried = useRef<Carried>(undefined);
  /** The entry that was let go, and how far it then is from its new place. */
  const dropped = useRef<{ entry: T | undefined; sprite: Sprite | undefined; offset: Point }>(undefined);

  // A list without `columns` is one row: its entries move only sideways.
  const offsetOf = ({ start, finger, scrolled }: Carried): Point => ({
    x: finger.x - start.x + scrolled.x,
    y: cells.columns ? finger.y - start.y + scrolled.y : 0,
  });
  const makeRoom = (from: number, to: number) => {
    for (const index of entries.keys()) {
      const sprite = spriteAt(index);
      const shift = findShift(index, from, to, cells);
      if (!sprite || index === from) continue;
      const { x, y } = sprite.get();
      if (x !== shift.x || y !== shift.y) void sprite.glide(shift, GLIDE);
    }
  };
  const follow = (change: Partial<Carried>) => {
    const moved = carried.current && { ...carried.current, ...change };
    if (!moved) return;
    const offset = offsetOf(moved);
    const to = cellUnder(moved.from, offset, entries.length, cells);
    if (to !== moved.to) makeRoom(moved.from, to);
    spriteAt(moved.from)?.set(offset);
    carried.current = { ...moved, to };
  };
  const end = (isDropped: boolean) => {
    const last = carried.current;
    if (!last) return;
    const [old, place] = [placeOf(last.from, cells), placeOf(isDropped ? last.to : last.from, cells)];
    const offset = offsetOf(last);
    dropped.current = {
      entry: entries[last.from],
      sprite: spriteAt(last.from),
      offset: { x: offset.x + old.x - place.x, y: offset.y + old.y - place.y },
    };
    carried.current = undefined;
    setIsCarrying(false);
    if (isDropped && last.from !== last.to) onReorder(moveEntry(entries, last.from, last.to));
  };

  // If the order changes while an entry is carried, the entry is let go: `from` and `to` no longer fit.
  const order = entries.map(keyOf).join();
  useLayoutEffect(() => {
    if (!carried.current) return;
    carried.current = undefined;
    setIsCarrying(false);
  }, [order]);
  const tellSetDown = useEffectEvent((entry: T | undefined) => entry && onSetDown?.(entry));
  // When an entry has been let go, it glides into its place, and all others are put back into theirs.
  useLayoutEffect(() => {
    if (isCarrying) return;
    const last = dropped.current;
    dropped.current = undefined;
    for (const sprite of sprites.values()) {
      const { x, y, scale } = sprite.get();
      if (sprite !== last?.sprite && (x || y || scale !== 1)) sprite.set(AT_REST);
    }
    if (!last?.sprite) return;
    const { entry, sprite, offset } = last;
    sprite.set(offset);
    void sprite.glide({ x: 0, y: 0, scale: 1 }, GLIDE).then((hasArrived) => {
      if (!hasArrived) return;
      sprite.set(AT_REST);
      tellSetDown(entry);
    });
  }, [isCarrying, sprites]);

  return {
    sprites,
    isCarrying,
    /** Like `isCarrying`, but true at once, before the next render. */
    isCarryingNow: () => !!carried.current,
    lift: (entry: T, start: Point) => {
      const from = entries.indexOf(entry);
      carried.current = { from, to: from, start, finger: start, scrolled: { x: 0, y: 0 } };
      spriteAt(from)?.set({ scale: 1.15, zIndex: 1 });
      haptics.trigger('impactLight');
      setIsCarrying(true);
    },
    carry: (finger: Point) => follow({ finger }),
    scroll: ({ x, y }: Point) => {
      const { scrolled } = carried.current ?? {};
      if (scrolled) follow({ scrolled: { x: scrolled.x + x, y: scrolled.y + y } });
    },
    drop: () => end(true),
    putBack: () => end(false),
    /** Moves an entry for players who use the arrow keys or a screen reader. */
    step: (entry: T, places: number, rows: number) => {
      const from = entries.indexOf(entry);
      const to = from + places + rows * (cells.columns ?? 0);
      if (to !== from && to >= 0 && to < entries.length) onReorder(moveEntry(entries, from, to));
    },
  };
}

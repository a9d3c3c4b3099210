import { useState } from 'react';
import type { Point } from '@/ui/drag';

interface Flight {
  id: number;
  imagePath: string;
  start: Point;
  hasLanded: boolean;
}

/** The fidgets that fly into the hole, and the flash that each leaves there. */
export function useFlights() {
  const [flights, setFlights] = useState<readonly Flight[]>([]);
  return {
    flights,
    launch: (imagePath: string, start: Point) =>
      setFlights((all) => [...all, { id: (all.at(-1)?.id ?? 0) + 1, imagePath, start, hasLanded: false }]),
    land: (id: number) =>
      setFlights((all) => all.map((one) => (one.id === id ? { ...one, hasLanded: true } : one))),
    end: (id: number) => setFlights((all) => all.filter((one) => one.id !== id)),
  };
}

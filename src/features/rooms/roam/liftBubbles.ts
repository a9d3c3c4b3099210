interface Speaker {
  uid: number;
  /** Where the character stands on the map; `y` counts upwards. */
  x: number;
  y: number;
}

/** The size of a long message's bubble, with a little space around it. */
const [WIDTH, HEIGHT] = [195, 74];

/** How much higher than usual each player's bubble stands, so that those side by side do not cover each other. */
export function liftBubbles(speakers: readonly Speaker[]): Readonly<Record<number, number>> {
  const taken: Omit<Speaker, 'uid'>[] = [];
  const lifts: Record<number, number> = {};
  for (const { uid, x, y } of speakers) {
    let lift = 0;
    const isTaken = () =>
      taken.some((other) => Math.abs(other.x - x) < WIDTH && Math.abs(other.y - y - lift) < HEIGHT);
    while (isTaken()) lift += HEIGHT;
    taken.push({ x, y: y + lift });
    lifts[uid] = lift;
  }
  return lifts;
}

import { createHash } from 'node:crypto';

export interface NestedPlace {
  x: number;
  y: number;
  scale: number;
  turn?: number;
}

/** A drawing inside another one. The names that it defines for itself are renamed, so that they can't clash. */
export function nested(drawing: string, { x, y, scale, turn }: NestedPlace): string {
  const own = [...drawing.matchAll(/id="([^"]+)"/g)].map((match) => match[1] ?? '');
  // The names follow from the drawing, so that the same picture is always written the same way.
  const key = createHash('sha256').update(drawing).digest('hex').slice(0, 8);
  const renamed = own.reduce(
    (text, name) =>
      text
        .replaceAll(`id="${name}"`, `id="${name}-${key}"`)
        .replaceAll(`url(#${name})`, `url(#${name}-${key})`),
    drawing,
  );
  return `<g transform="translate(${x},${y})${turn ? ` rotate(${turn})` : ''} scale(${scale})">${renamed}</g>`;
}

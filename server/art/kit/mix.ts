/** A colour between two, both written #RRGGBB. `share` is how much of the second goes in. */
export function mix(first: string, second: string, share: number): string {
  const part = (from: number) => {
    const a = parseInt(first.slice(from, from + 2), 16);
    const b = parseInt(second.slice(from, from + 2), 16);
    return Math.round(a + (b - a) * share)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${part(1)}${part(3)}${part(5)}`.toUpperCase();
}

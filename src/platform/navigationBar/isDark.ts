/** Whether the phone's own navigation buttons must be light on this colour, written as `#RRGGBB`. */
export function isDark(color: string) {
  const value = Number.parseInt(color.replace('#', ''), 16);
  const [red, green, blue] = [value >> 16, (value >> 8) & 255, value & 255] as const;
  return 0.3 * red + 0.6 * green + 0.1 * blue < 128;
}

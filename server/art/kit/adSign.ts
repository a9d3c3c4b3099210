/** The play symbol on buttons that show an ad. Its middle is at `x`, `y`. */
export const adSign = (x: number, y: number, size: number) =>
  `<g transform="translate(${x - size / 2},${y - size * 0.38}) scale(${size / 100})"><rect width="100" height="76" rx="18" fill="#fff"/><path d="M40 20L70 38L40 56Z" fill="#FF3E9D" stroke="#FF3E9D" stroke-width="8" stroke-linejoin="round"/></g>`;

const pad = (value: number) => String(value).padStart(2, '0');

/** "1:00:00", "25:01:00", and without an hour "59:59". */
export function formatSaleTime(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const rest = `${pad(Math.floor((seconds % 3600) / 60))}:${pad(seconds % 60)}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}

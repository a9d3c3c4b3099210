const pad = (value: number) => String(value).padStart(2, '0');

/** "01:02:05"; a long wait has as many hours as it needs. */
export const formatCountdown = (seconds: number): string =>
  [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60].map(pad).join(':');

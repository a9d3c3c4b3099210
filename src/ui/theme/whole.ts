/** As large as what it lies in. */
export const whole = { width: '100%', height: '100%' } as const;

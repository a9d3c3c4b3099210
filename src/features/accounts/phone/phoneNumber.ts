/** Keeps only digits and dashes: a computer's keyboard can type more. */
export const filterPhoneNumber = (typed: string) => typed.replace(/[^\d-]/g, '');

/** "010-1234-5678", the same without dashes, or also without its leading 0. */
export function isPhoneNumberValid(typed: string): boolean {
  if (typed.includes('-')) return typed.length === 13;
  return typed.length === (typed.startsWith('1') ? 10 : 11);
}

/** The eleven digits that the back end knows a number by. */
export function normalizePhoneNumber(typed: string): string {
  if (typed.includes('-')) return typed.replaceAll('-', '');
  return typed.startsWith('1') ? `0${typed}` : typed;
}

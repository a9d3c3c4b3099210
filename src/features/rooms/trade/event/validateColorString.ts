/** Whether a text is a colour, written as # and six hexadecimal digits. */
export const validateColorString = (color: string | undefined) => /^#[0-9a-f]{6}$/i.test(color ?? '');

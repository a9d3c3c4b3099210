/** Whether a text is a colour as scripts write them: # and six digits. */
export const validateColorString = (color: string | undefined) => /^#[0-9a-f]{6}$/i.test(color ?? '');

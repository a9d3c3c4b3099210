export const isPasswordValid = (password: string) => password.length >= 6 && password.length <= 24;

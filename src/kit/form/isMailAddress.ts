export const isMailAddress = (text: string): boolean => /^\S+@\S+\.\S+$/.test(text);

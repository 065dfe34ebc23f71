/** One address alone: a list of them, or one between angle brackets, would reach nobody. */
export const MAIL_ADDRESS = /^[^\s@,;<>]+@[^\s@,;<>]+\.[^\s@,;<>]+$/;

export const isMailAddress = (text: string): boolean => MAIL_ADDRESS.test(text);

/** One address alone: a list of them, or one between angle brackets, would reach nobody. */
export const isMailAddress = (text: string): boolean =>
  /^[^\s@,;<>]+@[^\s@,;<>]+\.[^\s@,;<>]+$/.test(text);

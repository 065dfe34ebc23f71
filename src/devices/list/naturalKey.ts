/** Puts texts in the order in which people count: "Camera 9" before "camera 10". */
export const naturalKey = (text: string): string =>
  text.toLowerCase().replace(/\d+/g, (digits) => digits.padStart(12, '0'));

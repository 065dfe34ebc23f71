/** Names come again with each press on a title and each refresh. */
const keys = new Map<string, string>();
const MOST_KEPT = 50_000;

/** Puts texts in the order in which people count: "Camera 9" before "camera 10". */
export function naturalKey(text: string): string {
  let key = keys.get(text);
  if (key === undefined) {
    key = text.toLowerCase().replace(/\d+/g, (digits) => digits.padStart(12, '0'));
    if (keys.size >= MOST_KEPT) keys.clear();
    keys.set(text, key);
  }
  return key;
}

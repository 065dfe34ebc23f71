/**
 * Each byte is combined with the key's character at the same place, and the whole written in
 * base64. The key travels along: this only keeps values from being read over a shoulder.
 */
export function scramble(key: string, value: string): string {
  const bytes = Array.from(value, (character, index) =>
    String.fromCharCode(character.charCodeAt(0) ^ key.charCodeAt(index % key.length)),
  );
  return btoa(bytes.join(''));
}

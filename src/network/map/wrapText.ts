/** What fits below an icon. */
const LONGEST = 22;

/** Breaks a name at its spaces, and a longer word anywhere: a drawing does neither by itself. */
export function wrapText(text: string): string[] {
  const lines: string[] = [];
  const words = text.split(/\s+/).flatMap((word) => word.match(/.{1,22}/gu) ?? []);
  for (const word of words) {
    const last = lines.at(-1);
    if (last !== undefined && last.length + word.length < LONGEST) {
      lines[lines.length - 1] = `${last} ${word}`;
    } else lines.push(word);
  }
  return lines;
}

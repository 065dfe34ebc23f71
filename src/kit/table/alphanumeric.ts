/**
 * Cuts texts into runs of digits and of other characters and compares them pair by pair until one
 * differs: "item2" comes before "item10", as 2 - 10 is negative.
 */
const PIECES = /\d+|\D+/g;
const isFigure = (piece: string) => /\d/.test(piece);
const piecesOf = (text: string): string[] => text.match(PIECES) ?? [];

/** Orders texts with their numbers by size: "port 9" before "port 10", and letters before figures. */
export function alphanumeric(one: string, other: string): number {
  const pieces = piecesOf(one);
  const others = piecesOf(other);
  for (const [place, piece] of pieces.entries()) {
    const against = others[place];
    if (against === undefined) break;
    if (isFigure(piece) !== isFigure(against)) return isFigure(piece) ? 1 : -1;
    const difference = isFigure(piece)
      ? Number(piece) - Number(against)
      : byLetters(piece, against);
    if (difference !== 0) return difference;
  }
  // All shared pieces are equal, so the shorter text comes first.
  return pieces.length - others.length;
}

const byLetters = (one: string, other: string) => (one === other ? 0 : one > other ? 1 : -1);

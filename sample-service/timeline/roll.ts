/**
 * From 0 up to, but not, 1: always the same for the same three numbers. So what happens in any
 * stretch of time can be told without going through the time before.
 */
export function roll(seed: number, thing: number, turn: number): number {
  let mixed = Math.imul(seed, 0x9e3779b1) ^ Math.imul(thing, 0x85ebca6b);
  mixed = Math.imul(mixed ^ (mixed >>> 15) ^ Math.imul(turn + 1, 0x27d4eb2f), 0xc2b2ae35);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 0x165667b1);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 4294967296;
}

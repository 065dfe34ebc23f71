/**
 * A list as colleagues have left it by now, with what a person has added to it and taken off since they
 * began to edit.
 */
export function joinLists<Item>(
  now: readonly Item[],
  opened: readonly Item[],
  edited: readonly Item[],
): Item[] {
  const kept = now.filter((item) => edited.includes(item) || !opened.includes(item));
  const added = edited.filter((item) => !opened.includes(item));
  return [...new Set([...kept, ...added])];
}

/** Posting adds the id, deleting takes it away. */
export function toggled(ids: readonly number[], id: number, method: string): number[] {
  const others = ids.filter((other) => other !== id);
  return method === 'POST' ? [...others, id] : others;
}

/** Changes as the two bulk edits send them. */
export type Changes = Record<string, unknown> & { event_profile_ids_add?: number[] };

interface Changeable {
  id: number;
  event_profile_ids: number[];
}

/** Each record takes the change by itself; those that can't be changed are named. */
export function editEach<T extends Changeable>(
  found: T[],
  ids: number[],
  { event_profile_ids_add = [], ...changes }: Changes,
  change: (record: T, changes: Record<string, unknown>) => void,
  errorFor: (id: number) => object,
): { errors: object[] } {
  for (const record of found) {
    change(record, changes);
    const profiles = new Set([...record.event_profile_ids, ...event_profile_ids_add]);
    record.event_profile_ids = [...profiles];
  }
  const known = new Set(found.map(({ id }) => id));
  const missing = ids.filter((id) => !known.has(id));
  const [property = 'event_profile_ids'] = Object.keys(changes);
  return { errors: missing.map((id) => ({ ...errorFor(id), property, reason: 'NOT_FOUND' })) };
}

/** The value under a key; `first` is put there when the record has none. */
export function getOrInsert<Key extends number | string, Value>(
  record: Record<Key, Value>,
  key: Key,
  first: Value,
): Value {
  record[key] ??= first;
  return record[key];
}

/** What a record keeps under a key, after putting something there when nothing was. */
export function under<Key extends number | string, Value>(
  record: Record<Key, Value>,
  key: Key,
  first: Value,
): Value {
  record[key] ??= first;
  return record[key];
}

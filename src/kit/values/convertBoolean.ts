/** "True" or "False"; of the texts only "true" counts as true. */
export function convertBoolean(value: unknown): 'True' | 'False' {
  // Old scripts box their texts.
  const isText = typeof value === 'string' || value instanceof String;
  const isTrue = isText ? value.toLowerCase() === 'true' : Boolean(value);
  return isTrue ? 'True' : 'False';
}

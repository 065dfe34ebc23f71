/** "True" or "False"; of the texts only "true" counts as true. */
export function convertBoolean(value: unknown): 'True' | 'False' {
  const isTrue = typeof value === 'string' ? value.toLowerCase() === 'true' : Boolean(value);
  return isTrue ? 'True' : 'False';
}

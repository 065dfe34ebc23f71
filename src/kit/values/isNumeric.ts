/** Numbers and texts that hold one; monitored values arrive as either. */
export function isNumeric(value: unknown): value is number | string {
  return typeof value === 'string'
    ? value.trim() !== '' && Number.isFinite(Number(value))
    : Number.isFinite(value);
}

type Line = readonly [name: string, value: string | number | null | undefined];

/** What a device keeps to itself has no line. */
export const withValue = (lines: readonly Line[]): [string, string][] =>
  lines.flatMap(([name, value]) => (value ? [[name, String(value)] as [string, string]] : []));

/** What a device keeps to itself is said to be missing. */
export const withDashes = (lines: readonly Line[]): [string, string][] =>
  lines.map(([name, value]) => [name, String(value ?? '--')]);

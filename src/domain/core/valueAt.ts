/** Thousands of devices are asked for the same few paths. */
const paths = new Map<string, string[]>();

/** What a dotted path such as "details.room" leads to; it follows fields, getters and methods. */
export function valueAt(entity: object, path: string): unknown {
  let steps = paths.get(path);
  if (!steps) {
    steps = path.split('.');
    paths.set(path, steps);
  }
  let value: unknown = entity;
  for (const step of steps) {
    const member: unknown = Reflect.get(Object(value), step);
    value = typeof member === 'function' ? member.call(value) : member;
    if (value === undefined || value === null) return undefined;
  }
  return value;
}

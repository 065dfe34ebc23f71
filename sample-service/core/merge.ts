/**
 * Adds members to a record, groups inside groups, and keeps getters alive: what follows from other
 * records is worked out when it is read, so everything the service says agrees.
 */
export function merge<T extends object>(record: T, added: object): T {
  for (const [name, member] of Object.entries(Object.getOwnPropertyDescriptors(added))) {
    const present = record[name as keyof T];
    if (isGroup(present) && isGroup(member.value)) merge(present, member.value);
    else Object.defineProperty(record, name, member);
  }
  return record;
}

const isGroup = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

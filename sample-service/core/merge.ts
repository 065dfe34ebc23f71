/**
 * Adds members to a record, groups inside groups, and keeps getters alive: what follows from other
 * records is worked out when it is read, so everything the service says agrees.
 */
export function merge<T extends object>(record: T, added: object): T {
  const members = record as Record<string, unknown>;
  for (const name of Object.keys(added)) {
    const member = Object.getOwnPropertyDescriptor(added, name) as PropertyDescriptor;
    const present = Object.hasOwn(members, name) ? members[name] : undefined;
    if (isGroup(present) && isGroup(member.value)) merge(present, member.value);
    // Records are made by the thousand, and defining takes longer than setting.
    else if (member.get || name in members) Object.defineProperty(members, name, member);
    else members[name] = member.value;
  }
  return record;
}

const isGroup = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

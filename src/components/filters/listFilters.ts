type Member = {
  isGroup?: boolean;
  isOnline?: unknown;
  onlineCount?: number;
  offlineCount?: number;
};

/** All of a list (0), what is online (1) or what is offline (2); a group can be both. */
export function deviceStatus<One extends Member>(members: One[], mode: number): One[] {
  if (mode === 0) return members;
  if (mode === 1) {
    return members.filter((one) => (one.isGroup ? Number(one.onlineCount) > 0 : one.isOnline));
  }
  if (mode === 2) {
    return members.filter((one) => (one.isGroup ? Number(one.offlineCount) > 0 : !one.isOnline));
  }
  return [];
}

/** Records by the whole number in one of their fields; those without one come last. */
export function orderObjectBy(records: unknown, field: string): unknown {
  if (typeof records !== 'object' || records === null) return records;
  const place = (record: unknown) => {
    const number = Number.parseInt(Reflect.get(Object(record), field), 10);
    return Number.isNaN(number) ? Number.MAX_VALUE : number;
  };
  return Object.values(records).sort((one, other) => place(one) - place(other));
}

/** The records that have a value at the end of a dotted path. */
export function property(records: object, path: string, wanted: unknown): unknown[] {
  const steps = path.split('.');
  return Object.values(records).filter((record) => {
    let value: unknown = record;
    for (const step of steps) {
      if (!(step in Object(value))) return false;
      value = Reflect.get(Object(value), step);
    }
    // biome-ignore lint/suspicious/noDoubleEquals: ids come as numbers and as texts
    return value == wanted;
  });
}

export const isNotEmptyObject = (value: unknown): boolean =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

export const reverse = <One>(list: readonly One[]): One[] => [...list].reverse();

export const startFrom = <One>(list: readonly One[], start: number): One[] => list.slice(start);

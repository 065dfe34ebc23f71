import type { UserTypeRecord } from '@/requests/catalogues/metadataHandlers';

export interface UserType extends UserTypeRecord {
  /** The catalogue's types have one, the generic type does not. */
  id?: number;
}

export interface TypeGroup {
  id: number;
  name: string;
  label?: string;
  types: UserType[];
}

/** The groups that people look for most come first; any other stands among them by its name. */
const PLACES: Record<string, string> = {
  'audio-video': 'a',
  'home-office': 'b',
  network: 'c',
  'smart-home': 'd',
  mobile: 'e',
  server: 'f',
  engineering: 'g',
};

const placeOf = ({ name }: TypeGroup): string => PLACES[name] ?? name;

export function groupTypes(types: UserType[]): TypeGroup[] {
  const groups = new Map<number, TypeGroup>();
  for (const type of types) {
    if (!type.group) continue;
    const known = groups.get(type.group.id);
    if (known) known.types.push(type);
    else groups.set(type.group.id, { ...type.group, types: [type] });
  }
  return [...groups.values()].sort((a, b) => (placeOf(a) < placeOf(b) ? -1 : 1));
}

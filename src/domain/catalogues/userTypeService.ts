/*
 * Keeps the catalogue of user types in one shared `data` object, in several shapes derived from
 * the same answer. On creation the shapes are filled from local storage; `getUserTypes` then
 * replaces both the stored copy and the shapes, and the lookups read whatever is there at the
 * moment of the call. The most used types arrive as ids and are resolved against the loaded list,
 * so the catalogue has to be there first.
 */
import { inject } from '@/platform/injector';
import { type UserTypeRecord, userTypeHandler } from '@/requests/catalogues/metadataHandlers';
import { groupTypes, type TypeGroup, type UserType } from './groupTypes';
import { oncePerSession } from './oncePerSession';

declare module '@/platform/injector' {
  interface Services {
    userTypeService: ReturnType<typeof createUserTypeService>;
  }
}

const STORAGE_KEY = 'tarvex.user_types';
const GENERIC: UserType = { label: 'Generic', vital: false, identifier: 'generic' };

const FAMILY = ['pc-notebook', 'mobile', 'tablet', 'wearable'];
const TECH = [
  'home-automation',
  'control',
  'server',
  'network-equipment',
  'nas',
  'printer-fax',
  'voip',
  'game-console',
  'smart-power-plug',
  'lighting',
  'sensor',
  'heating-cooling',
  'security-system',
  'tv',
  'audio-video',
  'speaker',
  'camera',
  'guest-device',
  'custom-device',
  'healthcare-device',
  'appliance',
  'robot',
  'poe-switch',
  'media-player',
  'audio-player',
  'pc-desktop',
];

/** The types that a user can give a device. The last known ones are there from the start. */
export function createUserTypeService() {
  const data = {
    user_types: {} as Record<number, UserType>,
    user_types_array: [] as UserType[],
    user_groups_types: [] as TypeGroup[],
    most_used_user_types: [] as UserType[],
  };

  const takeIn = (catalogue: Record<string, UserTypeRecord>) => {
    // A null entry, or one without identifier or label, is dropped. The key of an entry becomes
    // its numeric id: `{ "3": {…} }` gives `id: 3`.
    const types = Object.entries(catalogue)
      .filter(([, type]) => type?.identifier && type.label)
      .map(([key, type]) => ({ ...type, id: Number(key) }));
    data.user_types = Object.fromEntries(types.map((type) => [type.id, type]));
    data.user_types_array = types;
    data.user_groups_types = groupTypes(types);
  };
  takeIn(inject('$localStorage').getObject(STORAGE_KEY));

  const askMostUsed = oncePerSession(userTypeHandler.getMostUsedUserTypes);

  return {
    data,
    CATEGORY_SELECTOR: { FAMILY: 'family', GUESTS: 'guest', TECH: 'tech', INTRUDER: 'intruder' },

    async getUserTypes(): Promise<void> {
      const catalogue = await userTypeHandler.getUserTypes();
      // The answer is stored unfiltered; `takeIn` sorts out the incomplete entries again at the
      // next start.
      inject('$localStorage').setObject(STORAGE_KEY, catalogue);
      takeIn(catalogue);
    },

    async getMostUsedUserTypes(): Promise<UserType[]> {
      const ids = await askMostUsed();
      // The ids are asked for once per session, but matched anew on each call, so a catalogue that
      // was loaded later counts. The result has the catalogue's order, not that of the ids.
      data.most_used_user_types = data.user_types_array.filter(({ id }) => ids.includes(id ?? 0));
      return data.most_used_user_types;
    },

    /** A copy; what the catalogue lacks is generic. */
    getUserTypeInfo: (id?: number | null): UserType => ({
      ...(data.user_types[id ?? 0] ?? GENERIC),
    }),
    getUserTypeByLabel: (label: string): UserType | null =>
      data.user_types_array.find((type) => type.label === label) ?? null,

    isFamilyType: (identifier: string): boolean => FAMILY.includes(identifier),
    isTechType: (identifier: string): boolean => TECH.includes(identifier),
    isGenericType: (identifier: string): boolean => identifier === GENERIC.identifier,
  };
}

/*
 * Selects devices, groups or other entities by rules, and in the partner editions also hides some
 * whatever the rules say. The methods for devices and groups read the current data of their
 * service on each call and pass it to `getEntitiesWithRules`, which checks entity by entity with
 * `entityMatchesRules`. Only the one for devices brings a filter of its own.
 */
import { inject } from '@/platform/injector';
import { isPartnerEdition } from '@/platform/storedEntries';
import type { Device } from '../devices/Device';
import { matchesRules, type Rules } from './matchesRules';

declare module '@/platform/injector' {
  interface Services {
    entitiesService: typeof entitiesService;
  }
}

type Collection<Entity> = Entity[] | Record<string, Entity>;

/**
 * Fields may be missing: only an explicit `true`, or `false` for `visibility`, hides something.
 */
interface Hideable {
  fromSubnet?: boolean;
  visibility?: boolean;
  is_blacklisted?: boolean;
}

/** The partner editions never show what lies outside the site's network or was hidden. */
const isShown = ({ fromSubnet, visibility }: Hideable): boolean =>
  !isPartnerEdition() || (fromSubnet !== true && visibility !== false);

/** Selects entities by the rules that `matchesRules` describes. */
export const entitiesService = {
  entityMatchesRules: (
    entity: object,
    rules?: Rules,
    allMustHold?: boolean,
    isLowerCased?: boolean,
  ): boolean =>
    isShown(entity) &&
    !(isPartnerEdition() && (entity as Hideable).is_blacklisted === true) &&
    matchesRules(entity, rules, allMustHold, isLowerCased),

  /** Without any rule the collection itself comes back, also when it is a record by id. */
  getEntitiesWithRules<Entity extends object>(
    collection: Collection<Entity>,
    rules: Rules = {},
    allMustHold?: boolean,
    isLowerCased?: boolean,
    preFilter?: Rules,
  ): Collection<Entity> {
    const matches = entitiesService.entityMatchesRules;
    // Both must be empty for the short way. Outside the partner editions the caller then gets the
    // very collection it passed in, so changing the result changes the source.
    if (Object.keys(rules).length === 0 && Object.keys(preFilter ?? {}).length === 0) {
      return isPartnerEdition() ? Object.values(collection).filter(isShown) : collection;
    }
    // The filter that goes first needs all its rules and sees the case as it is, whatever the
    // flags say; those apply to `rules` alone.
    return Object.values(collection).filter(
      (entity) =>
        matches(entity, preFilter, true) && matches(entity, rules, allMustHold, isLowerCased),
    );
  },

  // The default filter stands in only for a missing argument; `{}` switches it off.
  getDevicesWithRules: (
    rules?: Rules,
    allMustHold?: boolean,
    isLowerCased?: boolean,
    preFilter: Rules = entitiesService.getDefaultDevicePreFilterRules(),
  ): Device[] =>
    Object.values(
      entitiesService.getEntitiesWithRules(
        inject('deviceService').data.devices,
        rules,
        allMustHold,
        isLowerCased,
        preFilter,
      ),
    ),

  getDeviceGroupsWithRules: (rules?: Rules, allMustHold?: boolean, isLowerCased?: boolean) =>
    entitiesService.getEntitiesWithRules(
      inject('deviceGroupService').data.groups,
      rules,
      allMustHold,
      isLowerCased,
    ),

  // A negated rule also passes when the field is missing, so devices without `is_blacklisted`
  // stay.
  getDefaultDevicePreFilterRules: (): Rules => ({
    '!is_blacklisted': true,
    protocol: ['IP', 'DUMMY', 'CLUSTER'],
    isMainDevice: true,
  }),
};

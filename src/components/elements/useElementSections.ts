/*
 * Turns filter rules, custom objects and a search into sections of grouped rows for a list.
 * `readElements` gathers the elements, then `readSections` merges, orders, splits them by the
 * search and groups them, in that sequence. The hook hands this reading to `useLive` together with
 * the values it depends on, and two root events force a new reading through a counter.
 */
import { useEffect, useState } from 'react';
import type { Rules } from '@/domain/core/matchesRules';
import type { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { inject, injectOptional } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';
import { deviceGroups } from '../deviceGroups';
import {
  type CustomElement,
  contentOf,
  type ElementContent,
  type ListElement,
} from './elementContent';
import {
  type Grouping,
  groupElements,
  matchesSearch,
  mergeFullGroups,
  orderElements,
} from './elementGroups';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Things that lists show have changed in place. */
    CustomObjectsUpdatedEvent: [];
    UpdateElementListDirectiveEvent: [];
  }
}

/**
 * Extends `Grouping` so that the whole source can be passed to `groupElements` as its options.
 */
export interface ElementSource extends Grouping {
  /** Without rules there are no devices; `{}` lists all. The same goes for the groups. */
  devicesFilterRules?: Rules | undefined;
  groupsFilterRules?: Rules | undefined;
  /** All rules must hold instead of one. */
  useAndOperator?: boolean | undefined;
  customObjects?: readonly CustomElement[] | undefined;
  searchText?: string | undefined;
  /** Otherwise what matches stands before the rest. */
  showOnlySearchedResults?: boolean | undefined;
  /** One row for a group whose devices are all listed. */
  mergeFullGroups?: boolean | undefined;
  /** The path of a field. */
  orderBy?: string | undefined;
}

interface ElementSection {
  isFound: boolean;
  groups: { name: string; rows: ElementContent[] }[];
}

/** What a list of elements shows, kept up with the devices of the open site. */
export function useElementSections(source: ElementSource): ElementSection[] {
  // The number itself has no meaning; a new one marks changes made in place, which leave object
  // identities as they were.
  const [changes, setChanges] = useState(0);
  useEffect(() => {
    const ends = new AbortController();
    const change = () => setChanges((count) => count + 1);
    rootScope.$on('CustomObjectsUpdatedEvent', change, ends.signal);
    rootScope.$on('UpdateElementListDirectiveEvent', change, ends.signal);
    // One abort ends both subscriptions, as they share the signal.
    return () => ends.abort();
  }, []);
  // The second function names what the sections depend on. The device service is optional here, so
  // its revision is undefined while there is none.
  return useLive(
    () => readSections(source),
    () => [
      changes,
      source,
      injectOptional('deviceService')?.data.revision,
      deviceGroups().map(membersOf),
    ],
  );
}

const membersOf = (group: DeviceGroup) => [group.name, group.isOnline, group.getDevices()];

function readSections(source: ElementSource): ElementSection[] {
  const { searchText = '', showOnlySearchedResults = false, orderBy } = source;
  // Full groups are merged before ordering and searching, so a merged row is sorted and matched as
  // one element.
  const all = source.mergeFullGroups ? mergeFullGroups(readElements(source)) : readElements(source);
  const elements = orderBy ? orderElements(all, orderBy) : all;
  const section = (isFound: boolean, listed: ListElement[]): ElementSection => ({
    isFound,
    groups: groupElements(listed, source).map((group) => ({
      name: group.name,
      rows: group.elements.map(contentOf),
    })),
  });
  if (!searchText) return [section(false, elements)];
  // Matches come first. If one of three elements matches, the first section lists that one and the
  // second the other two.
  return (showOnlySearchedResults ? [true] : [true, false]).map((isFound) => {
    const isListed = (one: ListElement) => matchesSearch(one, searchText) === isFound;
    return section(isFound, elements.filter(isListed));
  });
}

function readElements(source: ElementSource): ListElement[] {
  const { devicesFilterRules, groupsFilterRules, useAndOperator, customObjects = [] } = source;
  const groups =
    groupsFilterRules &&
    inject('entitiesService').getDeviceGroupsWithRules(groupsFilterRules, useAndOperator);
  const devices =
    devicesFilterRules &&
    inject('entitiesService').getDevicesWithRules(devicesFilterRules, useAndOperator);
  // Without `orderBy` this order stays: groups, devices, custom objects.
  return [...Object.values(groups ?? {}), ...(devices ?? []), ...customObjects];
}

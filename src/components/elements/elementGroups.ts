import { valueAt } from '@/domain/core/valueAt';
import { Device } from '@/domain/devices/Device';
import { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { isFoundIn } from '@/platform/pastedText';
import { groupOfDevice } from '../deviceGroups';
import type { ListElement } from './elementContent';
import { translate } from './elements.texts';

/** Groups by the value of a field, under titles of their own. */
interface GroupingOptions {
  /** A dotted path such as "details.room". */
  groupBy: string;
  labels: { title: string; values: unknown[]; index?: number }[];
  /** The heading over devices whose value has no label. */
  defaultLabel: string;
}

export interface Grouping {
  groupBy?: string | undefined;
  groupByOptions?: GroupingOptions | undefined;
  /** Groups devices by the people that they belong to. */
  groupByGroup?: boolean | undefined;
}

interface ElementGroup {
  name: string;
  elements: ListElement[];
}

const LAST = 99_999;

const SEARCHED = [
  'ip',
  'name',
  'mac',
  'computed_location',
  'enriched_vendor.name',
  'enriched_name',
  'calculated.name',
];

export function matchesSearch(element: ListElement, searchText: string): boolean {
  return SEARCHED.some((path) => isFoundIn(String(valueAt(element, path) ?? ''), searchText));
}

/** Ascending; what has no value comes last, equal ones keep their order. */
export function orderElements(elements: ListElement[], orderBy: string): ListElement[] {
  const keyOf = (element: ListElement) => {
    const value = valueAt(element, orderBy) as string | number | null | undefined;
    return typeof value === 'string' ? value.toLowerCase() : value;
  };
  return elements.toSorted((a, b) => {
    const [first, second] = [keyOf(a), keyOf(b)];
    if (first === second) return 0;
    if (first === undefined || first === null) return 1;
    return second === undefined || second === null || first < second ? -1 : 1;
  });
}

/** A group whose devices are all listed stands for them. */
export function mergeFullGroups(elements: ListElement[]): ListElement[] {
  const listed = new Set(elements.filter((one) => one instanceof Device).map(({ id }) => id));
  const merged = new Set(
    elements
      .filter((one) => one instanceof DeviceGroup)
      .map((group) => group.getDevices())
      .filter((devices) => devices.every((id) => listed.has(id)))
      .flat(),
  );
  return elements.filter((one) => !(one instanceof Device && merged.has(one.id)));
}

export function groupElements(elements: ListElement[], grouping: Grouping): ElementGroup[] {
  const found = new Map<string, ElementGroup & { place: number }>();
  for (const element of elements) {
    const { name, place } = placeOf(element, grouping);
    const group = found.get(name) ?? { name, place, elements: [] };
    group.elements.push(element);
    found.set(name, group);
  }
  return [...found.values()].toSorted((a, b) => a.place - b.place);
}

/** Things other than devices are grouped by a field only; otherwise they come first, without a title. */
function placeOf(
  element: ListElement,
  { groupBy, groupByOptions, groupByGroup }: Grouping,
): { name: string; place: number } {
  if (groupBy && !groupByOptions && !groupByGroup) {
    const name = String(valueAt(element, groupBy) ?? '');
    return name ? { name, place: 0 } : { name: translate('ELEMENTS.OTHER_ROOMS'), place: LAST };
  }
  if (!(element instanceof Device)) return { name: '', place: -1 };
  if (groupByOptions) {
    const value = valueAt(element, groupByOptions.groupBy);
    const label = groupByOptions.labels.findLast(({ values }) => values.includes(value));
    return label
      ? { name: label.title, place: label.index ?? 0 }
      : { name: groupByOptions.defaultLabel, place: LAST };
  }
  if (!groupByGroup) return { name: '', place: 0 };
  const group = groupOfDevice(element.id);
  const isPerson = group?.type === 'PERSON' && group.name;
  const name = group?.name ?? '';
  return { name: isPerson ? translate('ELEMENTS.OF_PERSON', { name }) : name, place: 0 };
}

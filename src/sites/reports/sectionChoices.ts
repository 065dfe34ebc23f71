/*
 * Offers the attributes by which a section of devices can be sorted and filtered, puts them and
 * their values into words, and counts the devices that a section covers. The property of a choice
 * is the same string that the report keeps as the attribute of a sort or filter, so renaming one
 * here would part it from saved reports. Devices and their types are read from injected services
 * at each call.
 */
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { ReportFilter, ReportSection } from './reportDocument';
import { translate } from './reports.texts';

interface Choice {
  property: string;
  name: string;
}

/**
 * A function rather than a constant, so that the names are translated when they are asked for and
 * not on import.
 */
export const sortingByOptions = (): Choice[] => [
  { property: 'ip_addresses', name: translate('CUSTOM_REPORTS.IP_ADDRESS') },
  { property: 'name', name: translate('CUSTOM_REPORTS.NAME') },
  { property: 'type.label', name: translate('CUSTOM_REPORTS.TYPE') },
  { property: 'details.zone', name: translate('CUSTOM_REPORTS.ZONE') },
  { property: 'details.room', name: translate('CUSTOM_REPORTS.ROOM') },
];

/**
 * Each property here has its own case in passes. The IP address has none and can only be sorted
 * by.
 */
export const filterByOptions = (): Choice[] => [
  { property: 'name', name: translate('CUSTOM_REPORTS.NAME') },
  { property: 'details.zone', name: translate('CUSTOM_REPORTS.ZONE') },
  { property: 'details.room', name: translate('CUSTOM_REPORTS.ROOM') },
  { property: 'type.label', name: translate('CUSTOM_REPORTS.TYPE') },
];

/** One that only the service knows is told by its own name. */
export const nameIn = (choices: readonly Choice[], property: string): string =>
  choices.find((choice) => choice.property === property)?.name ?? property;

/** Types are kept by their identifier, which nobody reads. */
export function valueText({ attribute, value }: Pick<ReportFilter, 'attribute' | 'value'>): string {
  if (attribute !== 'type.label') return value;
  const { user_types_array } = inject('userTypeService').data;
  // A type that is not among the known ones is shown by its identifier rather than as nothing.
  return user_types_array.find(({ identifier }) => identifier === value)?.label ?? value;
}

/** How many devices of the open site the section tells about; ignored ones are in no report. */
export const countDevices = ({ name, filter = [] }: ReportSection): number =>
  inject('entitiesService')
    .getDevicesWithRules()
    .filter(
      (device) =>
        device.vital === (name === 'important_devices') &&
        filter.every(({ attribute, value }) => passes(device, attribute, value)),
    ).length;

/**
 * Has to agree with the operators that withFilter sets. A name matches in part and in either case,
 * so 'yard' finds 'Yard 2'; the other attributes match exactly. With several filters a device has
 * to pass them all.
 */
function passes(device: Device, attribute: string, value: string): boolean {
  switch (attribute) {
    case 'name':
      return device.enriched_name.toLowerCase().includes(value.toLowerCase());
    case 'details.zone':
      // A device without details gives undefined here, which equals no text, so it is not counted.
      return device.details?.zone === value;
    case 'details.room':
      return device.details?.room === value;
    case 'type.label':
      return device.enriched_type.identifier === value;
    default:
      // An attribute that is not known here leaves the count as it is, instead of bringing it down
      // to 0.
      return true;
  }
}

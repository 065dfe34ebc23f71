/*
 * Turns the descriptive fields of a template into offers, in the order of the returned list. What
 * the file lacks still gives an offer, but one without a value, which isPossible then refuses.
 */
import '../bulk/bulk.texts';
import '../devices.texts';
import { inject } from '@/platform/injector';
import { translate } from './configurationFile.texts';
import type { DeviceTemplate } from './deviceTemplate';
import type { Offer } from './offer';

/** What the device is. */
export function propertyOffers(template: DeviceTemplate): Offer[] {
  const { name, vendor, model, room, zone, serial, importance, typeId } = template;
  // A type that the user types don't contain has no label, so its offer stays without a value.
  const type = inject('userTypeService').data.user_types[typeId ?? 0];
  // Also false when the file names no importance; the input then says FLOATING, but the missing
  // value keeps it from being ticked.
  const isVital = importance === 'VITAL';
  // Room and zone both sit under details, where joinInputs merges them: "Lab" and "North" become
  // one details object with both.
  return [
    {
      id: 'importance',
      label: translate('EDIT_COLUMN.IMPORTANCE'),
      value:
        importance && translate(isVital ? 'EDIT_COLUMN.IMPORTANT' : 'EDIT_COLUMN.NOT_IMPORTANT'),
      input: { importance: isVital ? 'VITAL' : 'FLOATING' },
    },
    { id: 'name', label: translate('NAME'), value: name, input: { name }, isOwn: true },
    { id: 'type', label: translate('TYPE'), value: type?.label, input: { user_type: typeId } },
    { id: 'vendor', label: translate('MAKE'), value: vendor, input: { vendor } },
    { id: 'model', label: translate('MODEL'), value: model, input: { model } },
    { id: 'room', label: translate('LOCATION'), value: room, input: { details: { room } } },
    { id: 'zone', label: translate('ZONE'), value: zone, input: { details: { zone } } },
    {
      id: 'serial',
      label: translate('SERIAL'),
      value: serial,
      input: { details: { serial } },
      isOwn: true,
    },
  ];
}

/*
 * Asks for the value of one filter and resolves with it. A device name is typed into a form, while
 * types, zones and rooms are picked from groups in a popup. Nothing is saved here; that is up to
 * the caller.
 */
import { chooseInPopup } from '@/components/choosers/chooseInPopup';
import { getExistingRooms, getExistingZones } from '@/domain/devices/existingPlaces';
import { askForText } from '@/kit/form/askForText';
import { translate as translateKit } from '@/kit/kit.texts';
import type { SelectGroup } from '@/kit/select/option';
import { inject } from '@/platform/injector';
import type { ReportSection } from './reportDocument';
import { translate } from './reports.texts';
import { filterByOptions, nameIn } from './sectionChoices';
import { sectionName } from './sectionName';

/** Resolves with nothing when the person keeps the present value. */
export async function chooseFilterValue(
  section: ReportSection,
  property: string,
  value: string | undefined,
): Promise<string | undefined> {
  const title = translate('FILTER_SECTION_BY_PARAMETER', {
    section: sectionName(section),
    parameter: nameIn(filterByOptions(), property),
  });
  if (property === 'name') {
    // Set only on submit. Closing the form leaves it undefined, which the caller takes as keeping
    // the present value.
    let typed: string | undefined;
    // An empty text changes nothing.
    await askForText({
      title,
      label: translate('CUSTOM_REPORTS.DEVICE_NAME_CONTAINS'),
      text: value,
      placeholder: translate('CUSTOM_REPORTS.SEARCH'),
      isOptional: true,
      submitText: translateKit('DONE'),
      failed: 'ERROR',
      async onSubmit(text) {
        typed = text;
      },
    }).closed;
    return typed;
  }
  // Types need a request for the most used ones; places are at hand and need no waiting.
  const groups = property === 'type.label' ? await typeGroups() : placeGroups(property);
  // One empty group is no obstacle. Only when no group has an item does a message take the place
  // of a popup with nothing in it.
  if (groups.every(({ items }) => items.length === 0)) {
    await inject('tvxPopup').alert({
      title,
      subTitle: translate('CUSTOM_REPORTS.NOTHING_TO_CHOOSE'),
    });
    return undefined;
  }
  return chooseInPopup({
    title,
    filterPlaceholder: translate('CUSTOM_REPORTS.SEARCH'),
    groups,
    value,
  });
}

function placeGroups(property: string): SelectGroup[] {
  // Anything but `details.zone` is treated as a room, so a new kind of property needs its own
  // branch before it gets here.
  const names = property === 'details.zone' ? getExistingZones() : getExistingRooms();
  return [{ key: property, items: names.map((name) => ({ value: name, title: name })) }];
}

async function typeGroups(): Promise<SelectGroup[]> {
  const { data, getMostUsedUserTypes } = inject('userTypeService');
  // If the most used types can't be read, people choose from the whole catalogue.
  const mostUsed = await getMostUsedUserTypes().catch(() => []);
  // The identifier is what a filter stores and the label is what people read, as with
  // `printer-fax` and Printer.
  const toOption = ({ identifier, label }: { identifier: string; label: string }) => ({
    value: identifier,
    title: label,
  });
  // A most used type is listed again in its own group. A group without a label is titled with its
  // name.
  return [
    { title: translate('CUSTOM_REPORTS.MOST_USED'), items: mostUsed.map(toOption) },
    ...data.user_groups_types.map(({ name, label = name, types }) => ({
      title: label,
      items: types.map(toOption),
    })),
  ];
}

/*
 * Describes which fields devices and sites can be searched by, and how each begins. Every kind has
 * a function that builds its catalogue when called, so labels, device types and the place where
 * the user is are read at that moment and not when the module loads. The search form takes its
 * catalogue from here, and the rows use the label, initial value and choices of each field.
 */
import '../devices.texts';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import type { DeviceFilter, FilterChoice } from '@/requests/devices/deviceFilters';
import { isInsideSite } from '../isInsideSite';
import { translate } from './search.texts';

/**
 * A row compares its value with initial to decide on the focus, and shows a select instead of a
 * text input when there are choices.
 */
export interface SearchField {
  name: string;
  label: string;
  /** What the field holds when it comes into the form. */
  initial: DeviceFilter['value'];
  /** The values to choose from; undefined for a field that takes a text. */
  choices?: { title?: string; items: FilterChoice[] }[];
}

export interface Catalogue {
  /** The fields in the order in which they are offered. */
  fields: SearchField[];
  search_field_limit: number;
}

const textField = (name: string, label: TextKey): SearchField => ({
  name,
  label: translate(label),
  initial: '',
});

/** What things can be searched for beside the text, by their kind. */
export const advancedSearch = {
  // The field for the site is left out inside a site.
  device: (): Catalogue => ({
    fields: [
      textField('name', 'NAME'),
      textField('ip', 'IP_ADDRESS'),
      textField('mac', 'MANAGE.ADVANCED_SEARCH.MAC'),
      textField('vendor', 'MAKE'),
      textField('model', 'MODEL'),
      ...(isInsideSite() ? [] : [textField('agent', 'AGENT_LABEL')]),
      textField('location', 'LOCATION'),
      textField('zone', 'ZONE'),
      { ...textField('type', 'TYPE'), choices: typeChoices() },
      importanceField(),
    ],
    search_field_limit: 5,
  }),
  agent: (): Catalogue => ({
    fields: [
      textField('name', 'NAME'),
      textField('ip', 'IP_ADDRESS'),
      textField('mac', 'MANAGE.ADVANCED_SEARCH.MAC'),
      textField('organization', 'MANAGE.ADVANCED_SEARCH.ORGANIZATION'),
      textField('keeper', 'MANAGE.ADVANCED_SEARCH.KEEPER'),
      textField('email', 'MANAGE.ADVANCED_SEARCH.EMAIL'),
      textField('customer', 'MANAGE.ADVANCED_SEARCH.CUSTOMER'),
      textField('contract', 'MANAGE.ADVANCED_SEARCH.CONTRACT'),
    ],
    search_field_limit: 5,
  }),
};

/**
 * Each group of types becomes a titled group of choices. A group without a label goes by its name,
 * and a type without an id gets 0.
 */
const typeChoices = () =>
  inject('userTypeService').data.user_groups_types.map(({ name, label = name, types }) => ({
    title: label,
    items: types.map((type) => ({ id: type.id ?? 0, label: type.label })),
  }));

/**
 * Starts with a real choice, unlike the other fields: adding it and applying at once already
 * searches for important devices.
 */
function importanceField(): SearchField {
  // createFilterTest compares with this very id, so the two must change together.
  const important = { id: 'VITAL', label: translate('MANAGE.ADVANCED_SEARCH.IMPORTANT') };
  const others = { id: 'FLOATING', label: translate('MANAGE.ADVANCED_SEARCH.NOT_IMPORTANT') };
  return {
    name: 'importance',
    label: translate('MANAGE.ADVANCED_SEARCH.IMPORTANCE'),
    initial: important,
    choices: [{ items: [important, others] }],
  };
}

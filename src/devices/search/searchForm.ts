import type { DeviceFilter } from '@/api/deviceFilters';
import type { Catalogue, SearchField } from './advancedSearch';

/** The fields of the form in the order in which they stand there, each once. */
export type SearchForm = readonly DeviceFilter[];

const fresh = ({ name, label, initial }: SearchField): DeviceFilter => ({
  name,
  label,
  value: initial,
});

export function freeFields(form: SearchForm, { fields }: Catalogue): SearchField[] {
  return fields.filter(({ name }) => !form.some((field) => field.name === name));
}

/** There is always a field to begin with. */
export function startForm(filters: SearchForm, { fields }: Catalogue): SearchForm {
  return filters.length > 0 ? filters : fields.slice(0, 1).map(fresh);
}

export function addNewField(form: SearchForm, catalogue: Catalogue): SearchForm {
  const next = freeFields(form, catalogue)[0];
  return next && form.length < catalogue.search_field_limit ? [...form, fresh(next)] : form;
}

/** Puts another field in the place of one; what was typed there does not fit the new one. */
export function changeField(form: SearchForm, name: string, chosen: SearchField): SearchForm {
  if (chosen.name === name) return form;
  return form.map((field) => (field.name === name ? fresh(chosen) : field));
}

export function removeField(form: SearchForm, name: string, catalogue: Catalogue): SearchForm {
  return startForm(
    form.filter((field) => field.name !== name),
    catalogue,
  );
}

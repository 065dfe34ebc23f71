import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import type { Catalogue, SearchField } from './advancedSearch';

interface AddedField {
  field: SearchField;
  value: DeviceFilter['value'];
}

/** The added fields in the order in which they stand there, each once. */
export type SearchForm = readonly AddedField[];

const fresh = (field: SearchField): AddedField => ({ field, value: field.initial });

/** Begins with the filters in force; there is always a field to fill in. */
export function startForm(filters: readonly DeviceFilter[], { fields }: Catalogue): SearchForm {
  const inForce = filters.flatMap(({ name, value }) => {
    const field = fields.find((one) => one.name === name);
    return field ? { field, value } : [];
  });
  return inForce.length > 0 ? inForce : fields.slice(0, 1).map(fresh);
}

export function freeFields(form: SearchForm, { fields }: Catalogue): SearchField[] {
  return fields.filter((field) => !form.some((added) => added.field === field));
}

export function addNewField(form: SearchForm, catalogue: Catalogue): SearchForm {
  const [next] = freeFields(form, catalogue);
  return next && form.length < catalogue.search_field_limit ? [...form, fresh(next)] : form;
}

/** Puts another field in the place of one; what was typed there would not fit it. */
export function changeField(form: SearchForm, old: SearchField, chosen: SearchField): SearchForm {
  return form.map((added) => (added.field === old ? fresh(chosen) : added));
}

export function removeField(form: SearchForm, old: SearchField, catalogue: Catalogue): SearchForm {
  const rest = form.filter(({ field }) => field !== old);
  return rest.length > 0 ? rest : startForm([], catalogue);
}

/** What is to be searched for: fields left empty don't count. */
export function filtersOf(form: SearchForm): DeviceFilter[] {
  return form.flatMap(({ field: { name, label }, value }) => {
    const wanted = typeof value === 'string' ? value.trim() : value;
    return wanted ? { name, label, value: wanted } : [];
  });
}

import type { SelectGroup } from '@/kit/select/option';
import { inject } from '@/platform/injector';

/** The types that people can give a device, for a `Select` whose value is the id. */
export const typeGroups = (): SelectGroup[] =>
  inject('userTypeService').data.user_groups_types.map(({ name, label = name, types }) => ({
    title: label,
    items: types.map(({ id = 0, label }) => ({ value: String(id), title: label })),
  }));

export const typeText = (id: string): string =>
  inject('userTypeService').getUserTypeInfo(Number(id)).label;

import type { IconName } from '../SvgIcon';

export interface SelectOption {
  value?: string | undefined;
  title?: string | undefined;
  iconName?: IconName | undefined;
}

export interface SelectGroup {
  title?: string | undefined;
  key?: string | undefined;
  items: SelectOption[];
}

/** An option without a value stands for itself by its title. */
export function optionValue({ value, title }: SelectOption): string {
  return value ?? title ?? '';
}

export function optionTitle({ value, title }: SelectOption): string {
  return title ?? value ?? '';
}

/** The option that a value stands for; an unknown value shows as it is. */
export function findOption(
  value: string,
  groups: readonly SelectGroup[],
  defaultOption?: SelectOption,
): SelectOption {
  const options = groups.flatMap(({ items }) => items);
  const known = defaultOption ? [defaultOption, ...options] : options;
  return known.find((option) => optionValue(option) === value) ?? { value };
}

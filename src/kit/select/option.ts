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

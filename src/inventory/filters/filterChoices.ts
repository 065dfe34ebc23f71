import type { Selection } from '@/kit/multiSelect/panelState';
import type { Choice } from '@/kit/table/column';
import { translate } from '@/kit/table/table.texts';
import { CONFIGURATION } from '../rules/chosenRule';

/** Something to tick: the filter then holds its value under its name. */
interface FilterOption {
  name: string;
  label: string;
  value: string | number | true;
}

export interface OptionGroup {
  id: string;
  title: string;
  options: readonly FilterOption[];
  /** Whether its options count beside the mode; they always do, unless given. */
  isOpen?: (mode: string) => boolean;
}

export interface FilterChoices {
  /** One of them holds; the first lets every row pass. */
  modes: readonly Choice[];
  /** Where the filter's value keeps the mode. */
  modePlace?: { group: string; name: string };
  groups: readonly OptionGroup[];
  /** What a choice that is gone is called. Without it, by its name, which for some is only a number. */
  gone?: string;
  /** Off where there is little to search. */
  hasSearch?: boolean;
  /** Only then a stored filter can be told to name what is no longer there. */
  isLoaded: boolean;
}

/** The mode that lets every row pass. */
export const ALL_ROWS: Choice = { value: 'ALL', label: translate('ALL') };

const collator = new Intl.Collator('en', { numeric: true });
export const byLabel = (one: { label: string }, other: { label: string }) =>
  collator.compare(one.label, other.label);

const CONFIGURED = { group: CONFIGURATION, name: CONFIGURATION };

export const placeOf = ({ modePlace = CONFIGURED }: FilterChoices) => modePlace;

/** What is chosen as long as nobody has chosen anything. */
export function everything(choices: FilterChoices): Selection {
  const { group, name } = placeOf(choices);
  const [all] = choices.modes;
  return all ? { [group]: { [name]: all.value } } : {};
}

const isSelection = (value: unknown): value is Selection =>
  typeof value === 'object' && value !== null;

/** The value of a filter as its choices show it: what was renamed since is found by its value. */
export function selectionOf(choices: FilterChoices, value: unknown): Selection {
  const selection = { ...everything(choices), ...(isSelection(value) && value) };
  const { group, name } = placeOf(choices);
  const mode = sameMode(choices, selection[group]?.[name]);
  if (mode) selection[group] = { [name]: mode.value };
  for (const { id, options } of choices.groups) {
    const chosen = Object.entries(selection[id] ?? {}).map(([name, held]) => [
      optionOf(options, name, held)?.name ?? name,
      held,
    ]);
    if (selection[id]) selection[id] = Object.fromEntries(chosen);
  }
  return selection;
}

const optionOf = (options: readonly FilterOption[], name: string, held: unknown) =>
  options.find((option) => option.value === held && (held !== true || option.name === name));

/** Saved filters say "ONLINE", tiles "Online". */
const sameMode = ({ modes }: FilterChoices, wanted: unknown) =>
  modes.find(({ value }) => String(value).toLowerCase() === String(wanted).toLowerCase());

export const modeOf = (choices: FilterChoices, selection: Selection): string => {
  const { group, name } = placeOf(choices);
  return String(selection[group]?.[name] ?? choices.modes[0]?.value);
};

/** Everything that the filter asks for, in words; nothing when it lets every row pass. */
export function chosenTexts(choices: FilterChoices, selection: Selection): string[] {
  const mode = modeOf(choices, selection);
  const [, ...narrowing] = choices.modes;
  const ticked = choices.groups
    .filter(({ isOpen }) => isOpen?.(mode) ?? true)
    .flatMap(({ id, options }) =>
      Object.entries(selection[id] ?? {}).map(
        ([name, held]) => optionOf(options, name, held)?.label ?? choices.gone ?? name,
      ),
    );
  return [...narrowing.filter(({ value }) => value === mode).map(({ label }) => label), ...ticked];
}

/** Whether all of it can still be chosen. */
export function isSound(choices: FilterChoices, value: unknown): boolean {
  if (!choices.isLoaded || !isSelection(value)) return true;
  const place = placeOf(choices);
  return Object.entries(value).every(([id, chosen]) => {
    if (id === place.group) return sameMode(choices, chosen[place.name]) !== undefined;
    const group = choices.groups.find((one) => one.id === id);
    return (
      group !== undefined &&
      Object.entries(chosen).every(([name, held]) => optionOf(group.options, name, held))
    );
  });
}

interface NestedOption {
  value: string | number;
  nested_options?: NestedOption[];
}

/** A field that the help desk wants filled in each ticket. */
export interface FreshworksFieldRecord {
  label: string;
  /** "custom_date", "custom_checkbox", "custom_number", "custom_decimal", "nested_field"; any other is a text. */
  type: string;
  choices?: NestedOption[];
  /** Levels that depend on the one before. */
  nested_fields?: { label: string; level: number }[];
}

/** What is filled in, by label, also of the levels below. */
export type FieldValues = Record<string, unknown>;

interface Level {
  label: string;
  options: readonly NestedOption[];
}

const chosenOf = ({ label, options }: Level, values: FieldValues): NestedOption | undefined =>
  options.find(({ value }) => String(value) === String(values[label]));

/** The levels that have something to choose, after what was chosen above them. */
export function levelsOf(field: FreshworksFieldRecord, values: FieldValues): Level[] {
  let last: Level = { label: field.label, options: field.choices ?? [] };
  const levels = [last];
  for (const level of [2, 3]) {
    const chosen = chosenOf(last, values);
    const nested = field.nested_fields?.find((one) => one.level === level);
    if (!nested || !chosen?.nested_options?.length) break;
    last = { label: nested.label, options: chosen.nested_options };
    levels.push(last);
  }
  return levels;
}

/**
 * Only what is asked for. A level that no longer shows keeps no value, nor does one whose choice has gone
 * with another choice above it: the help desk would refuse every ticket.
 */
export function valuesOf(
  fields: readonly FreshworksFieldRecord[],
  values: FieldValues,
): FieldValues {
  const labels = fields.flatMap((field) =>
    field.choices?.length
      ? levelsOf(field, values)
          .filter((level) => chosenOf(level, values))
          .map(({ label }) => label)
      : [field.label],
  );
  return Object.fromEntries(
    labels.filter((label) => values[label] !== undefined).map((label) => [label, values[label]]),
  );
}

/** A date begins with today, and what nobody has ticked is off: both are answers. */
export function withFirstValues(
  fields: readonly FreshworksFieldRecord[],
  stored: FieldValues,
  today: string,
): FieldValues {
  const first: Record<string, unknown> = { custom_date: today, custom_checkbox: false };
  const begun = fields.filter(({ type }) => type in first);
  return { ...Object.fromEntries(begun.map(({ label, type }) => [label, first[type]])), ...stored };
}

export const toDay = (date: Date): string =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');

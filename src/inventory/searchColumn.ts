import type { ServedColumn } from '@/components/table/ServedTable';
import type { Condition } from '@/requests/search/rule';

/** What ids of saved rules are called, from `useNames()`; nothing for those that are gone. */
export type Names = Record<
  'site' | 'alertProfile' | 'deviceType' | 'typeGroup' | 'integrationKind',
  (id: string | number) => string | undefined
>;

/** What a saved rule says about one column. */
export interface Summary {
  label: string;
  values: string[];
  /** Said about what is chosen: "Online" of sites. */
  status?: string;
}

/** One line of the editor of saved filters. */
export interface RuleRow {
  label: string;
  values: {
    /** The fields of the conditions that it stands for. */
    filterIds: string[];
    /** One value of the condition; absent when it stands for the whole. */
    value?: string | number;
    text?: string;
  }[];
}

/**
 * A column of sites or of devices. Its filter's value becomes conditions of a search or a saved filter,
 * and such a rule becomes the value again.
 */
export interface SearchColumn<Row> extends ServedColumn<Row> {
  /** What the service sorts by; the column's `id`, unless given. */
  sortFields?: readonly string[];
  toRule?(value: unknown): Condition[][];
  fromRule?(rule: ReadonlyMap<string, Condition>, names: Names): unknown;
  summary?(rule: readonly Condition[], names: Names): Summary | undefined;
  rows?(rule: readonly Condition[], names: Names): RuleRow[];
}

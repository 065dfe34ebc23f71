import type { ServedColumn } from '@/components/table/ServedTable';
import type { ListedChoices, OwnFilter } from '@/kit/table/column';
import type { Condition } from '@/requests/search/condition';

/** What ids of saved rules are called, from `useNames()`; nothing for those that are gone. */
export type Names = Record<
  'site' | 'alertProfile' | 'deviceType' | 'typeGroup' | 'integrationKind',
  (id: string | number) => string | undefined
> & {
  /** Who looked after sites once may not do so any more. */
  isKeeper(name: string | number): boolean;
};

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

/** How the value of a column's filter becomes part of a saved rule, and is read off it again. */
export interface ColumnRule {
  label: string;
  /** What people choose it with, above the table and in the editor. */
  filter?: 'text' | ListedChoices | OwnFilter<unknown>;
  /** All that a rule can say about the column; whoever takes it out of a rule takes these. */
  ruleFields: readonly string[];
  toRule(value: unknown): Condition[][];
  /** By field; nothing when the rule says nothing about the column. */
  fromRule(rule: ReadonlyMap<string, Condition>, names: Names): unknown;
  summary(rule: readonly Condition[], names: Names): Summary | undefined;
  rows(rule: readonly Condition[], names: Names): RuleRow[];
}

/** A column of sites or of devices that saved filters know, too. */
export type SearchColumn<Row> = Omit<ServedColumn<Row>, keyof ColumnRule> & ColumnRule;

/** Above its column stands what the rule is called. */
export const withRule = <Row>(
  rule: ColumnRule,
  column: Omit<SearchColumn<Row>, keyof ColumnRule | 'title'> & Pick<ColumnRule, 'filter'>,
): SearchColumn<Row> => ({ title: rule.label, ...rule, ...column });

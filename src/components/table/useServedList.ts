import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { Question } from '@/api/question';
import { followChanges } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import type { SortRule } from '@/kit/table/sortedRowModel';
import type { FilterRule, RowId } from '@/kit/table/useRows';

/** Rows of one page, unless a list says otherwise. */
export const PAGE_SIZE = 100;

/** What people want to see of a list. */
export interface ListView {
  text: string;
  filters: readonly FilterRule[];
  sortBy: readonly SortRule[];
  /** The first one is 0. */
  page: number;
}

export interface ListPage<Row> {
  rows: readonly Row[];
  /** How many rows all pages have together. */
  count: number;
}

/** Where the view is kept: a `useState`, or `useViewInAddress()`. */
export type ViewPair = readonly [Partial<ListView>, (view: Partial<ListView>) => void];

interface ListOptions<Row> {
  view?: ViewPair;
  /** The view that the list opens with; `show` takes from it what it isn't given. */
  initial?: Partial<ListView>;
  /** Rows that the question asks for at a time. */
  pageSize?: number;
  /** Asks again every so many milliseconds. */
  every?: number;
  /** Tells rows apart; their `id`, unless given. */
  rowId?: (row: Row) => RowId;
}

export interface ServedList<Row> {
  view: ListView;
  /** For tiles and saved filters: what this view doesn't name is as in `initial`. */
  show(view: Partial<ListView>): void;
  /** Changes this part of the view and goes back to the first page. */
  change(part: Partial<ListView>): void;
  /** Rows of all pages. Another search or filter clears the selection. */
  selected: readonly Row[];
  select(rows: readonly Row[]): void;
  /** Undefined while the first ones are on their way. Those of the former view stay until the new ones come. */
  rows: readonly Row[] | undefined;
  rowId(row: Row): RowId;
  /** How many rows all pages have together; undefined until the service has answered. */
  count: number | undefined;
  pageCount: number;
  /** The rows of another view are on their way. */
  isBusy: boolean;
  hasFailed: boolean;
  askAgain(): void;
}

const BEGINNING: ListView = { text: '', filters: [], sortBy: [], page: 0 };
const none: never[] = [];
const idOf = (row: object) => (row as { id: RowId }).id;

/**
 * A list that the service searches, filters, sorts and pages. `ask` is a question for a view; without
 * one nothing is asked, and the list is empty.
 */
export function useServedList<Row extends object>(
  ask: (view: ListView) => Question<ListPage<Row>> | undefined,
  { view: pair, initial, pageSize = PAGE_SIZE, every, rowId = idOf }: ListOptions<Row> = {},
): ServedList<Row> {
  const own = useState<Partial<ListView>>({});
  const [chosen, choose] = pair ?? own;
  const wanted = { ...BEGINNING, ...initial, ...chosen };
  const wantedKey = JSON.stringify(wanted);
  const searchKey = JSON.stringify([wanted.text, wanted.filters]);

  // The page in the address may not exist any more: then the last one is shown.
  const [moved, setMoved] = useState({ from: '', page: 0 });
  const page = moved.from === wantedKey ? moved.page : wanted.page;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for all that is wanted
  const view = useMemo(() => ({ ...wanted, page }), [wantedKey, page]);

  const question = ask(view);
  const reply = useAnswer(question, { every, keepsFormer: true });
  const { answer, isFormer, isLoading, hasFailed, askAgain } = reply;
  const [known, setKnown] = useState({ searchKey, count: 0 });
  if (answer && !isFormer) {
    const { count } = answer;
    if (known.searchKey !== searchKey || known.count !== count) setKnown({ searchKey, count });
    const last = Math.max(Math.ceil(count / pageSize) - 1, 0);
    if (page > last) setMoved({ from: wantedKey, page: last });
  }
  // The service sends `null` for a record that it can't read.
  const found = useMemo(() => answer?.rows.filter(Boolean), [answer]);
  const rows = isFormer && found?.length === 0 ? undefined : found;

  const [ticked, setTicked] = useState({ searchKey, rows: none as readonly Row[] });
  if (ticked.searchKey !== searchKey) setTicked({ searchKey, rows: none });
  const follow = useEffectEvent((change: (page: ListPage<Row>) => ListPage<Row>) =>
    setTicked(({ rows: before, ...now }) => {
      const changed = change({ rows: before, count: before.length }).rows;
      const byId = new Map(changed.map((row) => [rowId(row), row]));
      return { ...now, rows: before.flatMap((row) => byId.get(rowId(row)) ?? []) };
    }),
  );
  const kind = question?.key[0];
  // biome-ignore lint/correctness/useExhaustiveDependencies: all views of a list change together
  useEffect(() => question && followChanges(question, follow), [kind]);

  return {
    view,
    show: choose,
    change: (part) => choose({ ...chosen, page: 0, ...part }),
    selected: ticked.rows,
    select: (next) => setTicked({ searchKey, rows: next }),
    rows: question ? rows : none,
    rowId,
    count: isFormer ? undefined : answer?.count,
    pageCount:
      question && (isFormer || known.searchKey === searchKey)
        ? Math.ceil(known.count / pageSize)
        : 0,
    isBusy: isLoading && (isFormer || !answer),
    hasFailed,
    askAgain,
  };
}

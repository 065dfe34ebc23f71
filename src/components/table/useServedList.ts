import { useMemo, useState } from 'react';
import type { Question } from '@/api/question';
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
  /** Of rows on all pages. */
  count: number;
}

/** Where the view is kept: a `useState`, or `useViewInAddress()`. */
export type ViewPair = readonly [Partial<ListView>, (view: Partial<ListView>) => void];

interface ListOptions<Row> {
  view?: ViewPair;
  /** What the list begins with, and goes back to where a view says nothing else. */
  initial?: Partial<ListView>;
  /** Rows that the question asks for at a time. */
  pageSize?: number;
  /** Milliseconds between two questions. */
  every?: number;
  /** Tells rows apart; their `id`, unless given. */
  rowId?: (row: Row) => RowId;
}

export interface ServedList<Row> {
  view: ListView;
  /** A tile, a saved filter: the rest is as at the beginning. */
  show(view: Partial<ListView>): void;
  /** Only this, from the first page. */
  change(part: Partial<ListView>): void;
  /** Also those of other pages. Another search or filter clears them. */
  selected: readonly Row[];
  select(rows: readonly Row[]): void;
  /** Absent until there are some; those of the view before stay until then. */
  rows: readonly Row[] | undefined;
  rowId(row: Row): RowId;
  /** Of rows on all pages, once the service has told. */
  count: number | undefined;
  pageCount: number;
  /** Other rows than those shown are on their way. */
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

  // A link may be older than the list, and the last rows of a page may have gone.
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
  // One record that the service can't read must not take the others along.
  const found = useMemo(() => answer?.rows.filter(Boolean), [answer]);
  const rows = isFormer && found?.length === 0 ? undefined : found;

  const [ticked, setTicked] = useState({ searchKey, rows: none as readonly Row[] });
  if (ticked.searchKey !== searchKey) setTicked({ searchKey, rows: none });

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

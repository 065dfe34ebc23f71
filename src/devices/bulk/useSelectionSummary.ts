import { useRef } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { runAfter } from '@/platform/lifetime';

interface SummaryOf<Item, Summary> {
  /** For writes that change what a selection has in common. */
  key: readonly unknown[];
  read: (ids: number[], lifetime: AbortSignal) => Promise<Item[]>;
  summarize: (items: readonly Item[]) => Summary;
}

interface Answer<Item, Summary> {
  selection: string;
  /** A list of thousands would be compared with the former answer, field by field. */
  items: ReadonlyMap<number, Item>;
  summary: Summary;
}

/** Who ticks one thing after another waits for the last one only. */
const PAUSE = 200;

/** What the selected things have in common, worked out anew for each selection. */
export function useSelectionSummary<Item extends { id: number }, Summary>(
  ids: readonly number[],
  { key, read, summarize }: SummaryOf<Item, Summary>,
) {
  const selection = String(ids);
  const known = useRef<Answer<Item, Summary>>(undefined);
  const question = {
    key: [...key, selection],
    async ask(lifetime: AbortSignal): Promise<Answer<Item, Summary>> {
      await new Promise<void>((resolve) => runAfter(PAUSE, resolve, lifetime));
      // Thousands are megabytes: those that stay selected are not read once more.
      const former = known.current?.selection === selection ? undefined : known.current?.items;
      const kept = ids.flatMap((id) => former?.get(id) ?? []);
      const missing = ids.filter((id) => !former?.has(id));
      const others = missing.length > 0 ? await read(missing, lifetime) : [];
      const items = [...kept, ...others];
      return {
        selection,
        items: new Map(items.map((item) => [item.id, item])),
        summary: summarize(items),
      };
    },
  };
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(selection ? question : undefined);
  if (answer) known.current = answer;
  if (!selection) return { summary: summarize([]), hasFailed: false, askAgain };
  return {
    summary: answer?.summary,
    hasFailed: hasFailed && !isLoading,
    askAgain,
  };
}

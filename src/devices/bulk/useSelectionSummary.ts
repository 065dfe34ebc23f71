import { useMemo, useRef } from 'react';
import type { Question } from '@/api/question';
import { answerInForce, changeAnswers } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { runAfter } from '@/platform/lifetime';

interface SummaryOf<Item, Summary> {
  /** For writes that change what a selection has in common. */
  key: readonly unknown[];
  read: (ids: number[], lifetime: AbortSignal) => Promise<Item[]>;
  summarize: (items: readonly Item[]) => Summary;
}

/** What was read, by id. A list of thousands would be compared with the former one, field by field. */
type Items<Item> = ReadonlyMap<number, Item>;

/** Who ticks one thing after another waits for the last one only. */
const PAUSE = 200;

/** What the selected things have in common, worked out anew for each selection. */
export function useSelectionSummary<Item extends { id: number }, Summary>(
  ids: readonly number[],
  { key, read, summarize }: SummaryOf<Item, Summary>,
) {
  const selection = String(ids);
  const known = useRef<Question<Items<Item>> & { selection: string }>(undefined);
  const question = {
    key: [...key, selection],
    selection,
    async ask(lifetime: AbortSignal): Promise<Items<Item>> {
      await new Promise<void>((resolve) => runAfter(PAUSE, resolve, lifetime));
      // Thousands are megabytes: those that stay selected are not read once more.
      const before = known.current;
      const former = before && before.selection !== selection ? answerInForce(before) : undefined;
      const kept = ids.flatMap((id) => former?.get(id) ?? []);
      const missing = ids.filter((id) => !former?.has(id));
      const others = missing.length > 0 ? await read(missing, lifetime) : [];
      return new Map([...kept, ...others].map((item) => [item.id, item]));
    },
  };
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(selection ? question : undefined);
  // What is being read again may be another by now.
  if (answer) known.current = isLoading ? undefined : question;
  const summary = useMemo(
    () => (answer || !selection ? summarize([...(answer?.values() ?? [])]) : undefined),
    [answer, selection, summarize],
  );
  return { summary, hasFailed: Boolean(selection) && hasFailed && !isLoading, askAgain };
}

/** What a write has changed in them shows at once, until they are read again. */
export function changeSelected<Item extends { id: number }>(
  { key }: Pick<SummaryOf<Item, unknown>, 'key' | 'read'>,
  ids: readonly number[],
  change: (item: Item) => Item,
): void {
  // Former selections hold the same ones: of thousands each is changed once.
  const changed = new Map<Item, Item>();
  changeAnswers<Items<Item>>({ key }, (items) => {
    const now = new Map(items);
    for (const id of ids) {
      const item = items.get(id);
      if (!item) continue;
      if (!changed.has(item)) changed.set(item, change(item));
      now.set(id, changed.get(item) ?? item);
    }
    return now;
  });
}

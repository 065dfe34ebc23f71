import { type Key, type ReactNode, type UIEvent, useState } from 'react';

const AT_ONCE = 100;

interface GrowingListProps<Item> {
  'aria-label': string;
  items: readonly Item[];
  keyOf: (item: Item) => Key;
  children: (item: Item) => ReactNode;
}

/** A list that scrolls, and draws its lines as people come near to them: a file may have thousands. */
export function GrowingList<Item>({
  items,
  keyOf,
  children,
  'aria-label': name,
}: GrowingListProps<Item>) {
  const [count, setCount] = useState(AT_ONCE);
  function grow({ currentTarget }: UIEvent<HTMLElement>) {
    const { scrollTop, scrollHeight, clientHeight } = currentTarget;
    if (count < items.length && scrollTop + 3 * clientHeight > scrollHeight) {
      setCount(count + AT_ONCE);
    }
  }
  return (
    // The keys scroll it, too.
    <ul aria-label={name} tabIndex={items.length > 5 ? 0 : undefined} onScroll={grow}>
      {items.slice(0, count).map((item) => (
        <li key={keyOf(item)}>{children(item)}</li>
      ))}
    </ul>
  );
}

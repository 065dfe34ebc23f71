import { useState } from 'react';
import { PageRow } from './PageRow';
import { pages } from './pages';

interface PaginationProps {
  /** The number of pages. */
  count: number;
  /** The index of the present page. Without an owner that changes it, the choice is kept here. */
  page?: number;
  onChange?(page: number): void;
}

/** The pages of a list that is fetched page by page. */
export function Pagination({ count, page = 0, onChange }: PaginationProps) {
  const last = count - 1;
  const [known, setKnown] = useState(page);
  const [chosen, setChosen] = useState(page);
  if (known !== page) {
    setKnown(page);
    setChosen(page);
  }
  if (count <= 0) return null;

  const selected = Math.max(Math.min(chosen, last), 0);
  return (
    <PageRow
      entries={pages(selected, last)}
      current={selected}
      last={last}
      onChoose={(next) => {
        if (last === 0) return;
        setChosen(next);
        onChange?.(next);
      }}
    />
  );
}

import { useState } from 'react';
import { PageRow } from './PageRow';
import { pages } from './pages';

interface PaginationProps {
  /** The number of pages. */
  count: number;
  /** The index of the first choice; later ones are kept here. Another 0 leads back to the first page. */
  page?: number;
  onChange?(page: number): void;
}

/** The pages of a list that is fetched page by page. */
export function Pagination({ count, page = 0, onChange }: PaginationProps) {
  const last = count - 1;
  const [known, setKnown] = useState({ page, count });
  const [chosen, setChosen] = useState(page);
  if (known.page !== page || known.count !== count) {
    setKnown({ page, count });
    if (page <= 0 || page > last) setChosen(page);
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

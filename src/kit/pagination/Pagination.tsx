import { useState } from 'react';
import { PageRow } from './PageRow';
import { pages } from './pages';

interface PaginationProps {
  /** Of pages. */
  count: number;
  /** The index of the page to begin with. Later only one outside of the pages moves the choice. */
  page?: number;
  onChange?(page: number): void;
}

/** The pages of a list that is fetched page by page. */
export function Pagination({ count, page = 0, onChange }: PaginationProps) {
  const last = count - 1;
  const [selected, setSelected] = useState(inside(page, last));
  const [asked, setAsked] = useState({ page, count });
  if (asked.page !== page || asked.count !== count) {
    setAsked({ page, count });
    setSelected(inside(page <= 0 || page > last ? page : selected, last));
  }
  if (count <= 0) return null;

  return (
    <PageRow
      entries={pages(selected, last)}
      current={selected}
      last={last}
      onChoose={(chosen) => {
        if (last === 0) return;
        setSelected(chosen);
        onChange?.(chosen);
      }}
    />
  );
}

const inside = (page: number, last: number) => Math.max(Math.min(page, last), 0);

import { useState } from 'react';
import { Pagination } from '@/kit/pagination/Pagination';

interface ListPagesProps {
  count: number;
  page: number;
  onChange(page: number): void;
}

/** The pages of a list. They follow also the back button; a page that was pressed keeps the focus. */
export function ListPages({ count, page, onChange }: ListPagesProps) {
  const [known, setKnown] = useState({ page, pressed: page, visit: 0 });
  if (known.page !== page) {
    // Pages keep their own choice, so those that someone else turns begin anew.
    const visit = known.pressed === page ? known.visit : known.visit + 1;
    setKnown({ page, pressed: page, visit });
  }
  return (
    <Pagination
      key={known.visit}
      count={count}
      page={page}
      onChange={(pressed) => {
        setKnown({ ...known, pressed });
        onChange(pressed);
      }}
    />
  );
}

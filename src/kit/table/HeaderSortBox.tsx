import type { MouseEvent } from 'react';
import { SvgIcon } from '../SvgIcon';
import './HeaderSortBox.css';

interface HeaderSortBoxProps {
  title: string;
  sorted: false | 'asc' | 'desc';
  /** The place of the column in the order, counted from 1, where several can be sorted. */
  rank?: number | undefined;
  onClick: (event: MouseEvent) => void;
}

const icons = { asc: 'sorted-up', desc: 'sorted-down' } as const;
const marks = { asc: 'tvx-sorting-az', desc: 'tvx-sorting-za' };

/** The title of a column that sorts by it: upwards, then downwards, then no longer. */
export function HeaderSortBox({ title, sorted, rank, onClick }: HeaderSortBoxProps) {
  return (
    <button
      type="button"
      data-cy={sorted ? marks[sorted] : 'tvx-no-sorting'}
      className="tvx-sort-box"
      onClick={onClick}
    >
      <SvgIcon iconName={sorted ? icons[sorted] : 'no-sorting'} size={1} />
      {rank !== undefined && <small>{rank}</small>}
      <span className="tvx-text-ellipsis">{title}</span>
    </button>
  );
}

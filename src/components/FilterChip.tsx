/*
 * Draws a toggle button that keeps no state of its own: the parent says whether it is active and
 * changes that in onClick.
 */
import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { figure } from '@/platform/figures';
import './FilterChip.css';

interface FilterChipProps {
  isActive: boolean;
  /** How many things it lets through. */
  count?: number | undefined;
  onClick: () => void;
  children: ReactNode;
}

/** One of the filters over a list. */
export function FilterChip({ isActive, count, onClick, children }: FilterChipProps) {
  // A count of 0 is still shown; only undefined leaves the figure out.
  return (
    <button
      type="button"
      aria-pressed={isActive}
      className={classNames('tvx-filter-chip', isActive && 'tvx-filter-chip--active')}
      onClick={onClick}
    >
      {children}
      {count !== undefined && <b>{figure(count)}</b>}
    </button>
  );
}

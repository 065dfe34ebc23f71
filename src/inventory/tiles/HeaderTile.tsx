import type { ButtonHTMLAttributes, ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { figure } from '@/platform/figures';
import { translate } from '../inventory.texts';
import './TileStrip.css';

interface HeaderTileProps extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'title' | 'value'> {
  /** A count, or what stands in its place. */
  value?: ReactNode;
  title: string;
  isLoading?: boolean;
  /** Counts what needs a person. */
  isBad?: boolean;
  /** The table below shows only what it counts. */
  isActive?: boolean;
  /** At its end: a button, or the sign of what a press does. */
  children?: ReactNode;
}

/** A count above a table. With `onClick` it filters the table, or leads elsewhere. */
export function HeaderTile({
  value,
  title,
  isLoading = false,
  isBad = false,
  isActive = false,
  className,
  children,
  ...props
}: HeaderTileProps) {
  const look = classNames(
    'tvx-header-tile',
    isBad && 'tvx-header-tile--bad',
    isActive && 'tvx-header-tile--active',
    className,
  );
  const counted = typeof value === 'number' ? figure(value) : value;
  const content = (
    <>
      <span>
        {(isLoading || value !== undefined) && (
          <b>{isLoading ? <Spinner Component="span" width={18} /> : counted}</b>
        )}
        <small className="tvx-text-ellipsis">{title}</small>
      </span>
      {children}
    </>
  );
  return props.onClick ? (
    <button type="button" {...props} className={look}>
      {content}
    </button>
  ) : (
    <div className={look}>{content}</div>
  );
}

/** Counts what waits somewhere else for a person. */
export const ReviewTile = (props: Pick<HeaderTileProps, 'value' | 'title' | 'onClick'>) => (
  <HeaderTile {...props} aria-description={translate('INVENTORY_DASHBOARD.SITES.HEADER.REVIEW')}>
    <SvgIcon iconName="arrow-right" size={1} />
  </HeaderTile>
);

/** Shows that a tile filters. */
export const FilterMark = () => (
  <SvgIcon iconName="filter" size={1} className="tvx-header-tile__filter" />
);

import { useEffect, useEffectEvent } from 'react';
import { useAddressParams } from '@/components/useAddressParams';
import { PageRow } from '@/kit/pagination/PageRow';
import { pageWindow } from './pageWindow';

interface PaginationProps {
  /** How many items the whole list has; 0 until that is known. */
  count: number;
  /** Items of one page. */
  take: number;
  /** Fetches a page: the first one at the start, then each that is gone to. */
  activate(page: number, take: number): void;
  maxSize?: number;
  hideArrows?: boolean;
}

/**
 * The pages of a list with the present one in the address, so that the back button and a link lead to it.
 * The screen's state declares `page` as a parameter `inAddress`.
 */
export function TvxPagination({
  count,
  take,
  activate,
  maxSize = 11,
  hideArrows = false,
}: PaginationProps) {
  const [{ page: addressed }, changeAddress] = useAddressParams();
  const current = Math.max(Number.parseInt(addressed, 10) || 1, 1);
  const last = Math.ceil(count / take);
  const load = useEffectEvent(() => activate(current, take));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page is fetched once
  useEffect(() => load(), [current]);
  useEffect(() => {
    // The last items of the last page were removed, or the link is older than the list.
    const existing = Math.min(current, last);
    if (last > 1 && addressed !== String(existing)) changeAddress({ page: String(existing) });
    else if (last === 1 && current > 1) changeAddress({ page: '' });
  }, [addressed, current, last, changeAddress]);

  if (last <= 1) return null;
  const entries = pageWindow({ current, count: last, maxSize, hideArrows });
  return (
    <PageRow
      entries={entries.map((entry) => (typeof entry === 'number' ? entry - 1 : entry))}
      current={current - 1}
      last={last - 1}
      arrows={hideArrows ? 'none' : 'words'}
      onChoose={(page) => changeAddress({ page: String(page + 1) }, true)}
    />
  );
}

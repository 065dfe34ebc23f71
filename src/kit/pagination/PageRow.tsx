/*
 * Draws a row of page buttons out of entries that the caller has worked out, and keeps no state of
 * its own. Pages are indexes from 0 throughout, and one is added only for what is read or heard.
 * Each press on a page or an arrow goes to onChoose, and the row changes when the caller passes a
 * new current.
 */
import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { SvgIcon } from '../SvgIcon';
import { DOT_DOT_DOT, type PageEntry } from './pages';
import { translate } from './pagination.texts';
import './PageRow.css';

interface PageRowProps {
  entries: readonly PageEntry[];
  /** Indexes, as in the entries. */
  current: number;
  /**
   * The index of the last page, not the number of pages: for ten pages it is 9.
   */
  last: number;
  /**
   * Gets an index: the button that reads 3 hands over 2. The current page can be pressed too and
   * is handed over again.
   */
  onChoose(page: number): void;
  /** With words beside the arrows, or without arrows. */
  arrows?: 'icons' | 'words' | 'none';
}

/** The pages of a list between a way back and a way forward. */
export function PageRow({ entries, current, last, onChoose, arrows = 'icons' }: PageRowProps) {
  // At page 0 the way back leads to -1, and at the last page the way forward leads to last + 1;
  // both fail here.
  const isThere = (page: number) => page >= 0 && page <= last;
  // A button with aria-disabled still gets clicks, so the click handler has to ask isThere once
  // more.
  const arrow = (target: number, isBack: boolean) => (
    <button
      type="button"
      className="tvx-page"
      data-testid={isBack ? 'paginationBackButton' : 'paginationForwardButton'}
      aria-label={translate(isBack ? 'PAGES.PREVIOUS' : 'PAGES.NEXT')}
      // At the last page it keeps the focus of who came there by it.
      aria-disabled={!isThere(target) || undefined}
      onClick={() => isThere(target) && onChoose(target)}
    >
      {isBack && <SvgIcon iconName="arrow-left" size={2} />}
      {arrows === 'words' && translate(isBack ? 'PAGES.PREV_SHORT' : 'PAGES.NEXT_SHORT')}
      {!isBack && <SvgIcon iconName="arrow-right" size={2} />}
    </button>
  );
  // Dots take their key from the entry before them, as a row can hold two of them: 0, dots, 4, 5,
  // 6, dots, 10 gives "after 0" and "after 6".
  return (
    <Box
      Component="nav"
      aria-label={translate('PAGES.TITLE')}
      gap="xxs"
      className="tvx-pagination"
      data-testid="pagination"
    >
      {arrows !== 'none' && arrow(current - 1, true)}
      {entries.map((entry, place) =>
        entry === DOT_DOT_DOT ? (
          <span key={`after ${entries[place - 1]}`} className="tvx-page tvx-page--dots">
            {entry}
          </span>
        ) : (
          <button
            key={entry}
            type="button"
            className={classNames('tvx-page', entry === current && 'tvx-page--current')}
            aria-current={entry === current ? 'page' : undefined}
            aria-label={translate('PAGES.PAGE', { page: String(entry + 1) })}
            data-testid={entry === current ? 'currentPage' : undefined}
            onClick={() => onChoose(entry)}
          >
            {entry + 1}
          </button>
        ),
      )}
      {arrows !== 'none' && arrow(current + 1, false)}
    </Box>
  );
}

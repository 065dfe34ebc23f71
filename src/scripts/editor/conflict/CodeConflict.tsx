/*
 * Shows two versions of a script's code against each other and closes with the one that is chosen.
 * `CodeConflict` has the frame and the buttons, `Differences` works out and draws the rows between
 * them. The buttons do not wait for the comparison, so a choice can be made while it is still
 * loading or when it cannot be drawn.
 */
import { useMemo } from 'react';
import { DiffList } from '@/components/differences/DiffList';
import { drawnRows } from '@/components/differences/drawnRows';
import { useDifferences } from '@/components/differences/useDifferences';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { Placeholder } from '@/kit/Placeholder';
import { translate } from '../../scripts.texts';
import '@/components/differences/Comparison.css';

interface CodeConflictProps extends OpenedProps {
  stored: string;
  own: string;
  /**
   * The argument is the decision. Cancelling and closing the window pass none, which must stay
   * distinct from choosing either side.
   */
  onCloseClick(chosen?: 'stored' | 'own'): void;
}

/** Somebody has stored other code meanwhile: what it is, beside what stands in the editor. */
export function CodeConflict({ stored, own, show, onCloseClick }: CodeConflictProps) {
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      blockDropdownClick
      className="tvx-compare"
      modalWrapperClassName="tvx-compare__body"
      title={translate('SCRIPTS.CONFLICT.TITLE')}
    >
      <header className="tvx-compare__sides">
        <div className="tvx-compare__name">
          <strong>{translate('SCRIPTS.CONFLICT.STORED')}</strong>
        </div>
        <div className="tvx-compare__name">
          <strong>{translate('SCRIPTS.CONFLICT.OWN')}</strong>
        </div>
      </header>
      <Differences stored={stored} own={own} />
      <footer className="tvx-compare__buttons">
        <Button onClick={() => onCloseClick()}>{translate('CANCEL')}</Button>
        <Button onClick={() => onCloseClick('stored')}>
          {translate('SCRIPTS.CONFLICT.TAKE_STORED')}
        </Button>
        <Button variant="positive" onClick={() => onCloseClick('own')}>
          {translate('SCRIPTS.CONFLICT.KEEP_OWN')}
        </Button>
      </footer>
    </Modal>
  );
}

/**
 * Has three states: no result yet, a result without rows, and rows to draw.
 */
function Differences({ stored, own }: Pick<CodeConflictProps, 'stored' | 'own'>) {
  // On a narrow screen, up to 767 pixels wide, both versions share one column.
  const isInOneColumn = useMediaQuery('(max-width: 767px)');
  const found = useDifferences(stored, own);
  // The rows are laid out again only when the comparison or the number of columns changes, not
  // with each render. Turning a phone therefore lays them out anew without comparing the texts
  // again.
  const rows = useMemo(
    () => found?.rows && drawnRows(found.rows, isInOneColumn),
    [found, isInOneColumn],
  );
  // This check has to come first: `rows` is also undefined while nothing has been found yet, and
  // the next check would then call the texts too different.
  if (!found) return <LoadingBox loading center="both" className="tvx-compare__waiting" />;
  if (!rows) {
    return (
      <Placeholder
        iconName="notice2"
        title={translate('SCRIPTS.CONFLICT.TOO_DIFFERENT')}
        className="tvx-compare__waiting"
      />
    );
  }
  return <DiffList name={translate('SCRIPTS.CONFLICT.TITLE')} rows={rows} question="code" />;
}

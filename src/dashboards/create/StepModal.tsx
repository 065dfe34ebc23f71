import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { TableModal } from '../choose/TableModal';
import { translate } from './create.texts';
import type { TableKind } from './tableKind';
import './StepModal.css';

export type StepName = 'COLUMNS' | 'ROWS' | 'NAME';

export interface StepOfTable {
  kind: TableKind;
  /** In their order. */
  steps: readonly StepName[];
}

interface StepModalProps extends StepOfTable {
  step: StepName;
  show: boolean;
  /** The cross, the Escape key and the browser's back button. */
  onCloseClick: () => void;
  heightFitContent?: boolean;
  'data-testid'?: string;
  children: ReactNode;
}

/** One of the questions on the way to a new table; its heading tells how far somebody is. */
export function StepModal({
  kind,
  steps,
  step,
  show,
  onCloseClick,
  heightFitContent,
  'data-testid': testId,
  children,
}: StepModalProps) {
  const current = steps.indexOf(step);
  return (
    <TableModal
      show={show}
      onCloseClick={onCloseClick}
      heightFitContent={heightFitContent}
      data-testid={testId}
      category={kind.configuration.category}
      name={kind.name}
      subTitle={steps.map((name, place) => (
        <span
          key={name}
          aria-current={place === current ? 'step' : undefined}
          className={classNames('tvx-step', place < current && 'tvx-step--done')}
        >
          {place < current ? <SvgIcon iconName="tick" size={1} /> : place + 1}{' '}
          {translate(`MONITORING_DASHBOARDS.CREATION.${name === 'ROWS' ? kind.entity : name}`)}
        </span>
      ))}
    >
      {children}
    </TableModal>
  );
}

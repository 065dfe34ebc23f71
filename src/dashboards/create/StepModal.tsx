import type { ReactNode } from 'react';
import { getIconByCategory } from '@/components/getIconByCategory';
import { classNames } from '@/kit/htmlEnhancer';
import { Modal } from '@/kit/layers/Modal';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import { SvgIcon } from '@/kit/SvgIcon';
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
    <Modal
      show={show}
      onCloseClick={onCloseClick}
      heightFitContent={heightFitContent}
      data-testid={testId}
      blockDropdownClick
      className="tvx-step"
      title={
        <span className="tvx-step__heading">
          <HeaderIcon iconName={getIconByCategory(kind.configuration.category)} />
          <span>
            <b>{kind.name}</b>
            <span className="tvx-step__places">
              {steps.map((name, place) => (
                <span
                  key={name}
                  aria-current={place === current ? 'step' : undefined}
                  className={classNames(place < current && 'tvx-step__done')}
                >
                  {place < current ? <SvgIcon iconName="tick" size={1} /> : place + 1}{' '}
                  {translate(
                    `MONITORING_DASHBOARDS.CREATION.${name === 'ROWS' ? kind.entity : name}`,
                  )}
                </span>
              ))}
            </span>
          </span>
        </span>
      }
    >
      {children}
    </Modal>
  );
}

/*
 * Asks which sites or devices the new table shows, and passes the choice on as a filter.
 * `RowsChoice` reports each change into local state, from which the positive button hands it to
 * the caller; the other ways out drop it.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { ModalFooter } from '@/kit/layers/ModalParts';
import type { ChosenFilter } from '../choose/chosenFilter';
import { RowsChoice } from '../choose/RowsChoice';
import { translate } from './create.texts';
import { StepModal, type StepOfTable } from './StepModal';
import { sensorFilterOf } from './tableKind';

interface RowsStepProps extends StepOfTable {
  /** From an earlier visit to this step. */
  customFilter?: ChosenFilter;
  /**
   * Passed on to the modal, which alone decides by it whether the step is seen.
   */
  show: boolean;
  onCloseClick(answer?: { customFilter: ChosenFilter } | 'BACK' | 'CANCEL'): void;
}

/** Which sites or devices the new table shows. */
export function RowsStep({ customFilter, show, onCloseClick, ...step }: RowsStepProps) {
  const { entity, configuration } = step.kind;
  // Starts with the earlier choice, so somebody who comes back can go on at once.
  const [chosen, choose] = useState(customFilter);
  // With the order `ROWS`, `COLUMNS`, `NAME` there is no step before this one, so the button
  // cancels; after `COLUMNS` it goes back.
  const way = step.steps[0] === 'ROWS' ? 'CANCEL' : 'BACK';
  return (
    <StepModal
      {...step}
      step="ROWS"
      show={show}
      onCloseClick={() => onCloseClick()}
      data-testid={entity === 'AGENT' ? 'ManageAgentsDynamicModal' : 'ManageDevicesDynamicModal'}
    >
      <RowsChoice
        entity={entity}
        start={customFilter}
        sensorFilter={sensorFilterOf(configuration)}
        onChange={choose}
      />
      <ModalFooter>
        <Button onClick={() => onCloseClick(way)}>
          {translate(`MONITORING_DASHBOARDS.CREATION.${way}`)}
        </Button>
        <Button
          variant="positive"
          disabled={!chosen}
          onClick={() => chosen && onCloseClick({ customFilter: chosen })}
        >
          {translate('MONITORING_DASHBOARDS.CREATION.NEXT')}
        </Button>
      </ModalFooter>
    </StepModal>
  );
}

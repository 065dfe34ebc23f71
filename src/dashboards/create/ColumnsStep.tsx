/*
 * Asks which columns a new table gets and hands the ticked ones to whoever opened the step. Its
 * place among the steps decides much: as the first step it offers columns without regard to
 * devices and leaves with `CANCEL`, later it asks for those of the devices chosen before and
 * leaves with `BACK`. The ticks live in local state and reach the caller only with the positive
 * button.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import { ModalContent, ModalFooter } from '@/kit/layers/ModalParts';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { ChosenFilter } from '../choose/chosenFilter';
import { ColumnsChoice } from '../columns/ColumnsChoice';
import { offeredColumns } from '../columns/offeredColumns';
import { SensorCost } from '../columns/SensorCost';
import { devicesOfFilter } from '../columns/watchedDevices';
import { translate } from './create.texts';
import { StepModal, type StepOfTable } from './StepModal';

interface ColumnsStepProps extends StepOfTable {
  /** From an earlier visit to this step. */
  selectedColumns?: readonly WidgetColumn[];
  customFilter?: ChosenFilter;
  show: boolean;
  /**
   * Without an answer the modal itself was closed; `BACK` and `CANCEL` come from the button at the
   * left of the footer.
   */
  onCloseClick(answer?: { selectedColumns: readonly WidgetColumn[] } | 'BACK' | 'CANCEL'): void;
}

/** What the new table shows. All of its own values are ticked at first. */
export function ColumnsStep({
  selectedColumns,
  customFilter,
  show,
  onCloseClick,
  ...step
}: ColumnsStepProps) {
  const { kind, steps } = step;
  const isFirst = steps[0] === 'COLUMNS';
  // Undefined means that no devices were asked about yet, which differs from an empty choice of
  // devices.
  const devices = isFirst ? undefined : devicesOfFilter(customFilter);
  const reply = useAnswer(offeredColumns(kind, devices));
  const [changed, change] = useState(selectedColumns);
  // Until somebody changes a tick, `changed` is undefined and the usual columns apply as soon as
  // they arrive. Unticking everything gives an empty array, which `??` keeps, so the usual ones
  // don't come back.
  const value = changed ?? reply.answer?.usual ?? [];
  return (
    <StepModal {...step} step="COLUMNS" show={show} onCloseClick={() => onCloseClick()}>
      <ModalContent display="block">
        <Loaded reply={reply}>
          {({ columns }) => (
            <ColumnsChoice
              entity={kind.entity}
              columns={columns}
              // Devices that were chosen before may have had other values.
              former={selectedColumns ?? []}
              devices={devices}
              value={value}
              onChange={change}
            />
          )}
        </Loaded>
      </ModalContent>
      <SensorCost count={reply.answer?.sensorCost} />
      <ModalFooter>
        <span>{translate('MONITORING_DASHBOARDS.CREATION.COUNT', { count: value.length })}</span>
        <Button onClick={() => onCloseClick(isFirst ? 'CANCEL' : 'BACK')}>
          {translate(`MONITORING_DASHBOARDS.CREATION.${isFirst ? 'CANCEL' : 'BACK'}`)}
        </Button>
        <Button
          variant="positive"
          disabled={!reply.answer || value.length === 0}
          onClick={() => onCloseClick({ selectedColumns: value })}
        >
          {translate(
            isFirst
              ? `MONITORING_DASHBOARDS.WIDGETS.SELECT_${kind.entity}S_CREATION`
              : 'MONITORING_DASHBOARDS.CREATION.NEXT',
          )}
        </Button>
      </ModalFooter>
    </StepModal>
  );
}

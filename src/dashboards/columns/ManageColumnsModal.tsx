/*
 * Lets a person change the columns of an existing table and stores the result. The columns on
 * offer come from a question about the kind of table, while the choice lives in local state until
 * it is saved. Columns that identify rows are added to that choice on each render, so both the
 * list and the saved result contain them. The dialog closes itself after saving only if storing
 * succeeded.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useComputeColumnsLabel } from '@/components/state/computeColumnsLabel';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { ModalContent, ModalFooter } from '@/kit/layers/ModalParts';
import { openLayer } from '@/kit/layers/openLayer';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { TableModal } from '../choose/TableModal';
import { joinChosen } from '../table/joinColumns';
import { storeColumns } from '../table/storeColumns';
import { ColumnsChoice } from './ColumnsChoice';
import { translate } from './columns.texts';
import { offeredColumns } from './offeredColumns';
import { SensorCost } from './SensorCost';
import { devicesOfFilter } from './watchedDevices';

interface ManageColumnsModalProps extends OpenedProps {
  dashboardId: number;
  widget: DashboardWidget;
  /** For a table that has none yet. */
  proposed?: readonly WidgetColumn[];
}

/**
 * Passes no proposal, so the dialog starts with the columns that the table has.
 */
export const manageColumns = (dashboardId: number, widget: DashboardWidget): void =>
  void openLayer(ManageColumnsModal, { dashboardId, widget });

/** Chooses other columns for a table that exists. */
export function ManageColumnsModal({
  dashboardId,
  widget,
  proposed,
  show,
  onCloseClick,
}: ManageColumnsModalProps) {
  const { name, entity_name: entity = 'DEVICE', configuration, custom_filter } = widget;
  // The question gets the configuration without its columns, so what the table shows at the moment
  // has no influence on what is asked.
  const { columns: current, ...kind } = configuration;
  // Only a CUSTOM_OID table with a filter gets devices here; without them ColumnsChoice leaves out
  // the part for adding SNMP values.
  const devices =
    kind.type === 'CUSTOM_OID' && custom_filter ? devicesOfFilter(custom_filter) : undefined;
  const reply = useAnswer(offeredColumns({ entity, configuration: kind }, devices));
  // Read on the first render only: a widget that changes while the dialog is open does not reset
  // the choice.
  const [chosen, choose] = useState(proposed ?? current);
  const [isSaving, setSaving] = useState(false);
  // People look for a column by the name that stands above it in the table.
  const offered = useComputeColumnsLabel(reply.answer?.columns, current);
  // Derived rather than stored, as the identifiers come with the offered columns. They count on
  // the button as well: five chosen columns and one missing identifier read as six.
  const value = withIdentifiers(chosen, offered);

  async function save() {
    setSaving(true);
    // The callback receives the columns as they are stored by now. It passes them on with those
    // the dialog was opened with and those chosen, so the stored list is not simply overwritten.
    const isStored = await storeColumns(dashboardId, widget, (now) =>
      joinChosen(now, current, value),
    );
    setSaving(false);
    // When storing did not succeed, the dialog stays open and the choice is still there for
    // another try.
    if (isStored) onCloseClick();
  }
  return (
    <TableModal
      show={show}
      onCloseClick={() => onCloseClick()}
      category={kind.category}
      name={name}
      subTitle={translate('MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_COLUMNS')}
    >
      <ModalContent display="block">
        <Loaded reply={reply}>
          {() => (
            <ColumnsChoice
              entity={entity}
              columns={offered}
              former={current}
              devices={devices}
              value={value}
              onChange={choose}
            />
          )}
        </Loaded>
      </ModalContent>
      <SensorCost count={reply.answer?.sensorCost} />
      <ModalFooter>
        <Button onClick={() => onCloseClick()}>{translate('MODALS.MANAGE_COLUMNS.CANCEL')}</Button>
        <Button
          variant="positive"
          loading={isSaving}
          disabled={!reply.answer || value.length === 0}
          onClick={() => void save()}
        >
          {translate('MONITORING_DASHBOARDS.WIDGETS.APPLY_N_COLUMNS', { count: value.length })}
        </Button>
      </ModalFooter>
    </TableModal>
  );
}

/** They tell apart the rows of one device: who has removed one in the table gets it back here. */
const withIdentifiers = (
  chosen: readonly WidgetColumn[],
  offered: readonly WidgetColumn[],
): readonly WidgetColumn[] => [
  ...chosen,
  ...offered.filter(
    ({ id, is_identifier }) => is_identifier && !chosen.some((column) => column.id === id),
  ),
];

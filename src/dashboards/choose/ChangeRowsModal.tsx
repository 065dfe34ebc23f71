/*
 * Lets people replace the rows of an existing table. The modal first asks for the filter that the
 * table has, and only then shows ChangedRows, which holds the choice until it is saved. RowsChoice
 * reports each change, the button writes it with changeRows, and a successful write closes the
 * modal.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { ModalFooter } from '@/kit/layers/ModalParts';
import { now } from '@/platform/dates';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { sensorFilterOf } from '../create/tableKind';
import { changeRows, filterOfTable } from './changeRows';
import { translate } from './choose.texts';
import type { ChosenFilter } from './chosenFilter';
import { RowsChoice } from './RowsChoice';
import { TableModal } from './TableModal';
import { tablesOfFilters } from './tablesOfFilters';

interface ChangeRowsModalProps extends OpenedProps {
  dashboardId: number;
  widget: DashboardWidget;
  /** For a table that has none yet. */
  proposed?: ChosenFilter;
}

/** Chooses other sites or devices for a table that exists. */
export function ChangeRowsModal({
  dashboardId,
  widget,
  proposed,
  show,
  onCloseClick,
}: ChangeRowsModalProps) {
  // A widget without an entity counts as one of devices. The entity also completes the key of the
  // subtitle: AGENT gives MANAGE_AGENTS, DEVICE gives MANAGE_DEVICES.
  const { id, name, entity_name: entity = 'DEVICE', configuration } = widget;
  // Kept from the first render, so that later renders ask filterOfTable with the same arguments
  // instead of a new time.
  const [openedAt] = useState(now);
  // What the table shows now may lack devices that are only away.
  const reply = useAnswer(filterOfTable(dashboardId, id, openedAt));
  return (
    <TableModal
      show={show}
      onCloseClick={() => onCloseClick()}
      data-testid={entity === 'AGENT' ? 'ManageAgentsDynamicModal' : 'ManageDevicesDynamicModal'}
      category={configuration.category}
      name={name}
      subTitle={translate(`MONITORING_DASHBOARDS.MANAGE_${entity}S.DESCRIPTION`)}
    >
      <Loaded reply={reply}>
        {(filter) => (
          <ChangedRows
            dashboardId={dashboardId}
            widget={widget}
            former={filter ?? undefined}
            proposed={proposed}
            onSaved={onCloseClick}
          />
        )}
      </Loaded>
    </TableModal>
  );
}

interface ChangedRowsProps
  extends Pick<ChangeRowsModalProps, 'dashboardId' | 'widget' | 'proposed'> {
  /**
   * Undefined when the table has no filter yet.
   */
  former: ChosenFilter | undefined;
  onSaved: () => void;
}

/**
 * A component of its own, so that its state starts from the loaded filter. useState reads its
 * argument on the first render only and would miss an answer that comes later.
 */
function ChangedRows({ dashboardId, widget, former, proposed, onSaved }: ChangedRowsProps) {
  // The filter that the table has wins; the proposed one counts only where there is none.
  const start = former ?? proposed;
  // Becomes undefined when the choice is emptied, and the button is disabled then.
  const [chosen, choose] = useState(start);
  // changeRows gets the former filter as well as the new one.
  const save = useWrite((filter: ChosenFilter) => changeRows(dashboardId, widget, filter, former), {
    failed: 'MONITORING_DASHBOARDS.MANAGE_DEVICES.NOT_SAVED',
    renews: tablesOfFilters,
  });
  return (
    <>
      <RowsChoice
        entity={widget.entity_name ?? 'DEVICE'}
        start={start}
        sensorFilter={sensorFilterOf(widget.configuration)}
        onChange={choose}
      />
      <ModalFooter>
        <Button
          variant="positive"
          loading={save.isBusy}
          disabled={!chosen}
          onClick={async () => {
            // Compared by identity: if the chosen filter is still the very object that was loaded,
            // the modal closes without a write. A proposed filter differs from the undefined
            // former one, so accepting it does write. When the write does not succeed, the modal
            // stays open with the choice intact.
            if (chosen && (chosen === former || (await save.run(chosen)))) onSaved();
          }}
        >
          {translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.DONE')}
        </Button>
      </ModalFooter>
    </>
  );
}

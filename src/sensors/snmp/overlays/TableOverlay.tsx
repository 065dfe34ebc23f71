/*
 * Shows the first table of a linked overlay through VariableTable. The tree of variables under the
 * path of the table becomes the rows by way of rowsAt, and the columns of the layout become table
 * columns through toVariableColumn. Both are memoized, so they are worked out again only when the
 * answer or the layout changes.
 */
import { useMemo } from 'react';
import { soundRecords } from '@/api/soundRecords';
import { useAnswer } from '@/api/useAnswer';
import { VariableTable } from '@/components/variables/VariableTable';
import type { VariableColumn } from '@/components/variables/variableColumns';
import { rowsAt } from '@/components/variables/variableRows';
import { useDevice } from '@/devices/detail/DeviceHost';
import { Placeholder } from '@/kit/Placeholder';
import { deviceVariableTree } from '@/requests/variables/variableRequests';
import type { SensorPlace } from '../../sensorPlace';
import { translate } from '../snmpSensors.texts';
import { untilNextLook, whyEmpty } from './emptyOverlay';
import type { MibOverlay, OverlayTable, OverlayValue } from './mibOverlays';
import { UnlinkOverlay } from './UnlinkOverlay';

interface TableOverlayProps {
  place: SensorPlace;
  overlay: MibOverlay;
  table: OverlayTable;
}

/** A ready-made set with a row for each port, disk or whatever it is about. */
export function TableOverlay({ place, overlay, table }: TableOverlayProps) {
  const { agentId, deviceId } = place;
  // Name and path are those of the table, not of the overlay, which has fields called the same.
  // The rows are looked up under this path.
  const { display_name, variable_path, columns } = table;
  const name = useDevice(({ enriched_name }) => enriched_name);
  const { answer, hasFailed, askAgain } = useAnswer(
    deviceVariableTree(agentId, deviceId, variable_path),
    { every: (known) => untilNextLook(Boolean(known && rowsAt(known, variable_path).length)) },
  );
  // Stays undefined as long as there is no answer, which differs from an empty list of rows.
  const rows = useMemo(() => answer && rowsAt(answer, variable_path), [answer, variable_path]);
  const shown = useMemo(
    () => soundRecords(columns, display_name, ['variable_path_suffix']).map(toVariableColumn),
    [columns, display_name],
  );
  return (
    <VariableTable
      siteId={agentId}
      deviceId={deviceId}
      title={display_name}
      testId={`overlay-${overlay.id}`}
      rows={rows}
      columns={shown}
      hasFailed={hasFailed}
      onTryAgain={askAgain}
      empty={
        <Placeholder
          iconName="devices"
          title={translate('OVERLAYS.NO_VALUES')}
          hint={whyEmpty(overlay)}
        />
      }
      fileName={`${name}_${display_name}`}
      actions={<UnlinkOverlay place={place} overlay={overlay} />}
    />
  );
}

/** On a phone the first figures stand beside the state; "943.2 Mb/s" and "down" are never cut. */
const WIDTHS: Record<string, number> = { NUMBER: 104, ENUM: 96 };
/**
 * Holds for the first column whatever its type is.
 */
const NAME_WIDTH = 100;

/**
 * The value types that are passed on to the table. A column of another type, or of none, is left
 * without one.
 */
const TYPES = { NUMBER: 'NUMBER', ENUM: 'ENUM', DATETIME: 'DATETIME' } as const;

/** The first column names the row. */
function toVariableColumn(
  { variable_path_suffix: key, display_name: title, units, value_type }: OverlayValue,
  place: number,
): VariableColumn {
  // A NUMBER column gets 100 in first place and 104 anywhere else. DATETIME, an unknown type and
  // null find no width, and the key is then left out below. The place is counted in the list that
  // soundRecords returned, so the first column there is the identifier.
  const width = place === 0 ? NAME_WIDTH : WIDTHS[value_type ?? ''];
  return {
    key,
    title,
    isIdentifier: place === 0,
    ...(width && { width }),
    ...(units && { unit: units }),
    ...(value_type && value_type in TYPES && { type: TYPES[value_type as keyof typeof TYPES] }),
    ...(value_type === 'DATETIME' && { hidesHistory: true }),
    ...(key === 'ifOperStatus' && { goodValue: 'up' }),
  };
}

/*
 * Lists what one table column holds in each row and adds rows as sensors, singly or all at once.
 * The answer gives the rows, the live watched OIDs tell which are added, and the adding state
 * tells which are on their way. Both ways of adding go through the same function, which checks the
 * sensors left, writes through writeAll and tells the host once at the end.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { writeAll } from '@/api/writeAll';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalHeader } from '@/kit/layers/ModalParts';
import { Placeholder } from '@/kit/Placeholder';
import { useLive } from '@/platform/live';
import type { OidValue } from '@/requests/devices/deviceSensorHandlers';
import { AddMark } from '../../AddMark';
import { explainLimit, hasSensorsLeft } from '../../budget/sensorLimit';
import type { SensorPlace } from '../../sensorPlace';
import { valueOfSensor, watchedOids } from '../oidSensors';
import { translate } from '../snmpSensors.texts';
import { tellHost } from '../tellHost';
import { addingOidSensor, addOidSensor } from './addSensors';
import { rowOf, toNewOidSensor } from './newOidSensor';
import { columnValues, type MibNode } from './supportedMibs';

interface ColumnRowsProps extends OpenedProps {
  place: SensorPlace;
  column: MibNode;
}

/**
 * The shape that Object.entries gives: the full OID of the row, then what was read there.
 */
type Row = [oid: string, value: OidValue];

/** One kind of value for each row of a table, such as each port: one by one, or all at once. */
export function ColumnRows({ place, column, show, onCloseClick }: ColumnRowsProps) {
  const { agentId, deviceId } = place;
  const reply = useAnswer(columnValues(agentId, deviceId, column.oid));
  // Holds the watched OIDs of the whole device, so the header counts only those that are also
  // among the rows.
  const added = useLive(() => watchedOids(deviceId));
  // OIDs whose write hasn't settled yet. They drive the loading state of each row and of the
  // button for all.
  const [adding, setAdding] = useState<readonly string[]>([]);
  const rows = Object.entries(reply.answer ?? {});
  // What the button for all would add. With 24 rows, 3 of them watched and 1 on its way, 20 are
  // left.
  const others = rows.filter(([oid]) => !added.includes(oid) && !adding.includes(oid));

  // In the options for writeAll the spread comes first, so that the explains given here, which has
  // onCloseClick, replaces the one from addingOidSensor.
  async function add(wanted: readonly Row[]) {
    // Stands before any row is marked, so that a refusal leaves none of them loading.
    if (!hasSensorsLeft(agentId, onCloseClick)) return;
    // Builds on the latest list, since another row can be added while earlier writes still run.
    setAdding((before) => [...before, ...wanted.map(([oid]) => oid)]);
    await writeAll(
      wanted,
      async ([oid, value]) => {
        // The row leaves the list after success and failure alike, so a failed one gets its button
        // back, and the error still reaches writeAll.
        try {
          // Only the two ids are passed on, not place itself, so the tellHost inside addOidSensor
          // gets nothing else of it; the full place is used once, after all writes. The OID of the
          // row replaces that of the column, and a COLUMN keeps it unchanged.
          await addOidSensor({ agentId, deviceId }, toNewOidSensor({ ...column, oid }), value);
        } finally {
          setAdding((before) => before.filter((one) => one !== oid));
        }
      },
      {
        ...addingOidSensor(place),
        explains: explainLimit(agentId, onCloseClick),
        nameOf: ([oid, value]) => nameOfRow(oid, value),
      },
    );
    // Once for all: a list around the device may be asked for again each time.
    tellHost(place);
  }

  return (
    <Modal show={show} onCloseClick={() => onCloseClick()} title={column.name}>
      {rows.length > 0 && (
        <ModalHeader alignItems="center" justifyContent="space-between" gap="md">
          <span>
            {translate('ADD_SNMP.ADDED_OF', {
              added: rows.filter(([oid]) => added.includes(oid)).length,
              count: rows.length,
            })}
          </span>
          <Button
            loading={adding.length > 0}
            disabled={others.length === 0}
            onClick={() => void add(others)}
          >
            {translate('ADD_SNMP.ADD_ALL', { count: others.length })}
          </Button>
        </ModalHeader>
      )}
      <ModalContent display="block">
        <Loaded reply={reply}>
          {() =>
            rows.length === 0 ? (
              <Placeholder iconName="search" title={translate('ADD_SNMP.NO_ROWS')} />
            ) : (
              <ul>
                {rows.map(([oid, value]) => (
                  <CardRow key={oid} name={nameOfRow(oid, value)}>
                    <span>
                      {valueOfSensor({
                        ...column,
                        oid,
                        latest_value: value.value,
                        latest_enum_value: value.enum_value,
                      })}
                    </span>
                    <AddMark
                      name={nameOfRow(oid, value)}
                      isAdded={added.includes(oid)}
                      isAdding={adding.includes(oid)}
                      onAdd={() => void add([[oid, value]])}
                    />
                  </CardRow>
                ))}
              </ul>
            )
          }
        </Loaded>
      </ModalContent>
    </Modal>
  );
}

/**
 * Takes the first detail, or the last part of the OID if that is missing or empty: 12 for
 * 1.3.6.1.2.1.2.2.1.2.12.
 */
const nameOfRow = (oid: string, { details }: OidValue): string => details?.[0] || rowOf(oid);

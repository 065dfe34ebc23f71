/*
 * Lists the rows that one SNMP column has on the given devices, each with a mark to watch it.
 * useIndexes divides the devices into bulks, has readIndexes ask them while the modal is on
 * screen, and counts the answers for the progress text. Each row found then becomes a sensor of
 * its own, offered just for the devices that have this row.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { indexFetchBulkBuilder } from '@/inventory/devices/indexFetchBulkBuilder';
import { CardRow } from '@/kit/cards/CardRow';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent } from '@/kit/layers/ModalParts';
import { Placeholder } from '@/kit/Placeholder';
import { Spinner } from '@/kit/Spinner';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import type { WatchedDevice } from '../watchedDevices';
import { AddValueMark } from './AddValueMark';
import type { MibNode } from './mibsOfDevices';
import { OidDescription } from './OidDescription';
import { type Indexes, readIndexes } from './readIndexes';
import { translate } from './snmpValues.texts';

interface ColumnIndexesProps {
  node: MibNode;
  mibName: string;
  /** Those that know the column. */
  devices: readonly WatchedDevice[];
  onAdded: (sensor: NewOidSensor) => void;
  onClose: () => void;
}

/** The rows that a column has on some devices, such as each port: each can be watched by itself. */
export function ColumnIndexes({ node, mibName, devices, onAdded, onClose }: ColumnIndexesProps) {
  // While indexes is undefined the devices are still being asked; an empty list means that none
  // told a row. For index 3 of a column named ifDescr, the sensor takes the column's OID with .3
  // at its end, keeps the bare one as mib_oid, and is called "3 | ifDescr". The devices of a row
  // are picked from the current prop, so a mark sees what has been watched since the rows were
  // read.
  const { indexes, inspected, total } = useIndexes(node.oid, devices);
  return (
    <Modal show onCloseClick={onClose} title={node.name}>
      <ModalContent display="block">
        <p className="tvx-column-indexes__about">
          {translate('MONITORING_DASHBOARDS.SNMP_COLUMN.COLUMN_POPUP_SUBTITLE.MIB')}{' '}
          <b>{mibName}</b>
          {', '}
          {translate('MONITORING_DASHBOARDS.SNMP_COLUMN.COLUMN_POPUP_SUBTITLE.OID')}{' '}
          <b>{node.oid}</b>
          <br />
          <OidDescription name={node.name} fullDescription={node.description ?? ''} />
        </p>
        {!indexes && (
          <Placeholder
            iconName="search"
            title={translate(
              'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.SNMP_COLUMN_POPUP.RETRIEVING_DATA_DEVICE',
            )}
            hint={translate(
              'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.SNMP_COLUMN_POPUP.INSPECTED_DEVICES',
              { inspected, total },
            )}
          >
            <Spinner />
          </Placeholder>
        )}
        {indexes?.length === 0 && (
          <Placeholder
            iconName="search"
            title={translate(
              'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.SNMP_COLUMN_POPUP.NO_INDEX_FOUND',
            )}
          />
        )}
        <ul>
          {indexes?.map(([index, ids]) => (
            <CardRow
              key={index}
              name={translate('SNMP_VALUES.INDEX', { index })}
              hint={translate('MONITORING_DASHBOARDS.SNMP_COLUMN.DEVICE_COUNT', {
                count: ids.length,
              })}
            >
              <AddValueMark
                devices={devices.filter(({ id }) => ids.includes(id))}
                onAdded={onAdded}
                sensor={{
                  name: node.name,
                  value_type: node.value_type,
                  description: node.description ?? '',
                  oid: `${node.oid}.${index}`,
                  mib_oid: node.oid,
                  custom_name: `${index} | ${node.name}`,
                }}
              />
            </CardRow>
          ))}
        </ul>
      </ModalContent>
    </Modal>
  );
}

/** Asks once: that a device is watched for one more value changes nothing about its rows. */
function useIndexes(oid: string, devices: readonly WatchedDevice[]) {
  const [indexes, setIndexes] = useState<Indexes>();
  const [inspected, setInspected] = useState(0);
  // The initialiser runs once, so the bulks and the total stay those of the first render, even
  // when a renewed list of devices arrives after a value was added.
  const [bulks] = useState(() =>
    indexFetchBulkBuilder(
      devices.map(({ id }) => id),
      devices,
    ),
  );
  // As an effect event it can use oid and bulks without being a dependency of the effect, which
  // therefore doesn't ask again when they change.
  const read = useEffectEvent(async (lifetime: AbortSignal) => {
    setInspected(0);
    // Counted by an updater function, since several devices of a bulk can answer before the next
    // render. Devices that fail are counted too, so the progress can still reach the total.
    const found = await readIndexes(oid, bulks, () => setInspected((count) => count + 1), lifetime);
    // An aborted reading stops between bulks and resolves with the rows found so far; shown, they
    // would pass for the full list.
    if (!lifetime.aborted) setIndexes(found);
  });
  // Closing the modal aborts the reading. Should the effect run a second time, it gets a
  // controller of its own and counts from 0 again.
  useEffect(() => {
    const screen = new AbortController();
    void read(screen.signal);
    return () => screen.abort();
  }, []);
  // One level is flattened, which leaves the pairs of site and device whole: bulks of 3 and 2
  // pairs make a total of 5.
  return { indexes, inspected, total: bulks.flat().length };
}

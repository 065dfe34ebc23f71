/*
 * Joins the entry that opens the SNMP modal with the modal itself, and turns what is added there
 * into columns of the selection. The modal reports a sensor, showColumn derives its column by
 * watchedColumns, and the longer list goes to the parent through onChange. The parent owns the
 * selection; a ref mirrors it between renders.
 */
import { useEffect, useRef, useState } from 'react';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import { type DevicesOfTable, watchedColumns } from '../watchedDevices';
import { AddEntry } from './AddEntry';
import { SnmpValuesModal } from './SnmpValuesModal';
import { translate } from './snmpValues.texts';

interface AddSnmpValueProps {
  devices: DevicesOfTable;
  isEmpty: boolean;
  value: readonly WidgetColumn[];
  onChange: (value: WidgetColumn[]) => void;
}

const TEXTS = 'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL';

/** Leads to more that the devices of a table can tell. What is added there is shown at once. */
export function AddSnmpValue({ devices, isEmpty, value, onChange }: AddSnmpValueProps) {
  const [isOpen, setOpen] = useState(false);
  // Several may be on their way at once.
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  }, [value]);

  // A sensor without a column, or one whose column id is shown already, changes nothing.
  function showColumn(sensor: NewOidSensor) {
    const [column] = watchedColumns([sensor]);
    if (!column || latest.current.some(({ id }) => id === column.id)) return;
    const next = [...latest.current, column];
    // Written before the parent renders again: with [a] shown, b and c reported in a row give [a,
    // b] and then [a, b, c]. Built from the value prop, the second list would lack b.
    latest.current = next;
    onChange(next);
  }
  return (
    <>
      <AddEntry
        name={translate(`${TEXTS}.ADD_SNMP_SENSOR_BUTTON.TITLE`)}
        hint={translate(
          `${TEXTS}.${isEmpty ? 'NO_SNMP_SENSOR_FOR_DEVICE' : 'ADD_SNMP_SENSOR_BUTTON.SUBTITLE'}`,
        )}
        onClick={() => setOpen(true)}
      />
      <SnmpValuesModal
        show={isOpen}
        devices={devices}
        onAdded={showColumn}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

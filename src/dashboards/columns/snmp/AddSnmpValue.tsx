import { useEffect, useRef, useState } from 'react';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import { type DevicesOfTable, watchedColumns } from '../watchedDevices';
import { SnmpValuesModal } from './SnmpValuesModal';
import { translate } from './snmpValues.texts';

interface AddSnmpValueProps {
  devices: DevicesOfTable;
  isEmpty: boolean;
  value: readonly WidgetColumn[];
  onChange: (value: WidgetColumn[]) => void;
}

/** Leads to more that the devices of a table can tell. What is added there is shown at once. */
export function AddSnmpValue({ devices, isEmpty, value, onChange }: AddSnmpValueProps) {
  const [isOpen, setOpen] = useState(false);
  // Several may be on their way at once.
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  }, [value]);

  function showColumn(sensor: NewOidSensor) {
    const [column] = watchedColumns([sensor]);
    if (!column || latest.current.some(({ id }) => id === column.id)) return;
    const next = [...latest.current, column];
    latest.current = next;
    onChange(next);
  }
  const title = translate(
    'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.ADD_SNMP_SENSOR_BUTTON.TITLE',
  );
  return (
    <>
      <ul>
        <CardRow
          name={title}
          hint={translate(
            isEmpty
              ? 'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.NO_SNMP_SENSOR_FOR_DEVICE'
              : 'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.ADD_SNMP_SENSOR_BUTTON.SUBTITLE',
          )}
        >
          <Button type="option" variant="positive" aria-label={title} onClick={() => setOpen(true)}>
            <SvgIcon iconName="plus" />
          </Button>
        </CardRow>
      </ul>
      <SnmpValuesModal
        show={isOpen}
        devices={devices}
        onAdded={showColumn}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

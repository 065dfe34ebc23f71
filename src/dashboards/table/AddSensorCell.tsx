/*
 * Stands in a cell whose device has no sensor for the column yet, and creates one on a click. The
 * column supplies everything the sensor needs: its id is the OID, its label the name. The write
 * names `deviceRows` as what to renew, since the new sensor changes what the rows hold.
 */
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { oidSensorHandler } from '@/requests/devices/deviceSensorHandlers';
import { explainLimit } from '@/sensors/budget/sensorLimit';
import { deviceRows } from './deviceRows';
import type { MonitoredDevice } from './monitoredRow';
import { translate } from './table.texts';

/**
 * The request takes the type as a number. A column without a type counts as STRING and so sends 1.
 */
const VALUE_TYPES = { STRING: 1, INT: 2, ENUM: 3 };

interface AddSensorCellProps {
  row: MonitoredDevice;
  column: WidgetColumn;
}

/** The device isn't watched for the value of the column yet. */
export function AddSensorCell({ row, column }: AddSensorCellProps) {
  const { id: oid, label: name, value_type = 'STRING' } = column;
  const add = useWrite(
    () =>
      oidSensorHandler.createDeviceOidSensor(
        row.id,
        { name, oid, value_type: VALUE_TYPES[value_type] },
        row.agent_id,
      ),
    {
      failed: 'MONITORING_TABLE.SENSOR_NOT_ADDED',
      renews: [deviceRows],
      explains: explainLimit(row.agent_id),
      tracks: ['MONITORING_DASHBOARDS_ADD_SNMP_SENSOR'],
    },
  );
  return (
    <Button
      height="small"
      loading={add.isBusy}
      leftIcon={<SvgIcon iconName="plus" size={1} />}
      onClick={(event) => {
        // Keeps the click from also reaching handlers around the button, such as those of a row.
        event.stopPropagation();
        void add.run();
      }}
    >
      {translate(add.isBusy ? 'MONITORING_TABLE.ADDING' : 'MONITORING_TABLE.ADD')}
    </Button>
  );
}

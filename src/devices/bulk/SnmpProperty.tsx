import { useWrite } from '@/api/useWrite';
import { neededScript } from '@/components/neededScript';
import { openLayer } from '@/kit/layers/openLayer';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { type SnmpChanges, withoutKeys } from '../snmp/snmpCredentials';
import { translate } from './bulk.texts';
import { ColumnProperty, EditableValue } from './ColumnProperty';
import type { ColumnValue } from './columnValue';
import { editDevices } from './editDevices';
import { deviceSummary } from './useDeviceSummary';

interface SnmpPropertyProps {
  deviceIds: readonly number[];
  /** The version. */
  value: ColumnValue | undefined;
}

/** How the selected devices are read over SNMP. All of them can be given the same credentials. */
export function SnmpProperty({ deviceIds, value }: SnmpPropertyProps) {
  const edit = useWrite(() => editSnmp(deviceIds), {
    failed: 'EDIT_COLUMN.NOT_READ',
    renews: [deviceSummary],
  });
  const caption = translate('EDIT_COLUMN.SNMP');
  return (
    <ColumnProperty property={caption} value={value}>
      {value && deviceIds.length > 0 && (
        <button
          type="button"
          aria-label={`${caption}: ${value.label}`}
          disabled={edit.isBusy}
          onClick={() => void edit.run()}
        >
          <EditableValue>{value.label}</EditableValue>
        </button>
      )}
    </ColumnProperty>
  );
}

/** Settles once the editor is closed. */
async function editSnmp(ids: readonly number[]): Promise<void> {
  const { SnmpEditor } = await neededScript(() => import('../snmp/SnmpEditor'));
  const { data } = await graphqlHandler.getDeviceSNMPAuthenticationInformation([...ids]);
  const { closed } = openLayer(SnmpEditor, {
    devices: data.devices.data,
    onSave: (snmp_authentication: SnmpChanges) =>
      editDevices(ids, {
        input: { snmp_authentication },
        change: { snmp_authentication: withoutKeys(snmp_authentication) },
        device_setting: 'SNMP Credentials',
      }),
  });
  await closed;
}

import { useWrite } from '@/api/useWrite';
import { write } from '@/api/write';
import { neededScript } from '@/components/neededScript';
import { mayChangeSnmpDefault } from '@/domain/people/userRights';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import type { SnmpDevice } from '../snmp/SnmpEditor';
import { saveSiteDefault } from '../snmp/saveSnmpCredentials';
import { type SnmpChanges, withoutKeys } from '../snmp/snmpCredentials';
import '../snmp/snmp.texts';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import type { ColumnValue } from './columnValue';
import type { DeviceEdit } from './editDevices';
import { useDeviceEdit } from './useDeviceEdit';

interface SnmpPropertyProps {
  deviceIds: readonly number[];
  version: ColumnValue | undefined;
  /** Whether they are the same. */
  credentials: ColumnValue | undefined;
}

/** How the selected devices are read over SNMP. All of them can be given the same credentials. */
export function SnmpProperty({ deviceIds, version, credentials }: SnmpPropertyProps) {
  const { edit } = useDeviceEdit(deviceIds);
  const opening = useWrite(() => editSnmp(deviceIds, edit), { failed: 'EDIT_COLUMN.NOT_READ' });
  return (
    <ColumnProperty
      property={translate('EDIT_COLUMN.SNMP')}
      value={version}
      value2={credentials}
      isBusy={opening.isBusy}
      onEdit={() => void opening.run()}
    />
  );
}

/** Settles once the editor is closed. */
async function editSnmp(
  ids: readonly number[],
  edit: (change: DeviceEdit) => Promise<number[]>,
): Promise<void> {
  const { SnmpEditor } = await neededScript(() => import('../snmp/SnmpEditor'));
  const { data } = await graphqlHandler.getDeviceSNMPAuthenticationInformation([...ids]);
  const siteId = commonSite(data.devices.data);
  const { closed } = openLayer(SnmpEditor, {
    devices: data.devices.data,
    offersDefault:
      siteId !== undefined && mayChangeSnmpDefault(inject('userService').getUser()) === true,
    async onSave(snmp_authentication: SnmpChanges, isDefault: boolean) {
      const changed = await edit({
        input: { snmp_authentication },
        change: { snmp_authentication: withoutKeys(snmp_authentication) },
        what: translate('EDIT_COLUMN.SNMP'),
        device_setting: 'SNMP Credentials',
      });
      // What some of its devices refuse is no default for the others.
      if (!isDefault || siteId === undefined || changed.length < ids.length) return;
      await write(() => saveSiteDefault(siteId, snmp_authentication), {
        failed: 'SNMP_CREDENTIAL_MANAGER.DEFAULT_NOT_SAVED',
      });
    },
  });
  await closed;
}

/** Several devices of one site may tell how the others there are read; a single one may not. */
function commonSite(devices: readonly SnmpDevice[]): number | undefined {
  const [first, ...others] = devices;
  const isCommon =
    others.length > 0 && others.every(({ agent_id }) => agent_id === first?.agent_id);
  return isCommon ? first?.agent_id : undefined;
}

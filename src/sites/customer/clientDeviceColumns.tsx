import { logStatusAndThrow } from '@/api/logAndThrow';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import type { Device } from '@/domain/devices/Device';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import type { IconName } from '@/kit/SvgIcon';
import type { Column } from '@/kit/table/column';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import { ClientSwitch } from './ClientSwitch';
import { translate } from './customer.texts';

interface ClientDevice {
  id: number;
  name: string;
  type: string;
  icon: IconName;
  isOnline: boolean;
  isVisible: boolean;
  /** Undefined where nobody can restart the device. */
  mayRestart: boolean | undefined;
  mayBlock: boolean | undefined;
}

/**
 * Where the customer was told nothing else, a device is seen and may be restarted. A merged device is
 * one, and what is ignored concerns nobody.
 */
export const readClientDevices = (): ClientDevice[] =>
  inject('deviceService')
    .data.devices.filter((device) => device.isMainDevice() && !device.is_blacklisted)
    .map(toClientDevice);

function toClientDevice(device: Device): ClientDevice {
  const { isRebootable, power } = device.capabilities;
  const isForbidden = device.power_management === false;
  const isOnNetwork = !device.isDummy && !device.isProxy && !device.isExternalIPDevice;
  return {
    id: device.id,
    name: device.enriched_name,
    type: device.typeLabel,
    icon: deviceTypeIcon(device.icon),
    isOnline: device.isOnline !== false,
    isVisible: device.visibility !== false,
    mayRestart: isForbidden || isRebootable || power ? !isForbidden : undefined,
    mayBlock: isOnNetwork ? Boolean(device.is_blockable) : undefined,
  };
}

/** So long a switch shows that it was heard. */
const SHOWN = 500;

const setRight = (property: string) => async (id: number, value: boolean) => {
  await inject('deviceService')
    .setDeviceCustomerData(id, property, value)
    .catch(logStatusAndThrow('Error while updating device option, status: '));
  await pause(SHOWN, sessionLifetime.signal);
};

function setBlockable(id: number, value: boolean): Promise<unknown> {
  const { setDeviceBlockable, unsetDeviceBlockable } = inject('deviceService');
  return (value ? setDeviceBlockable(id) : unsetDeviceBlockable(id)).catch(
    logStatusAndThrow('Error while set is_blockable on the device, status: '),
  );
}

/** On a phone all switches have to fit beside the name. They come once the rights are known. */
export function clientDeviceColumns(isPhone: boolean, areKnown: boolean): Column<ClientDevice>[] {
  const column = (
    id: 'isVisible' | 'mayRestart' | 'mayBlock',
    title: TextKey,
    short: TextKey,
    onChange: (deviceId: number, value: boolean) => Promise<unknown>,
  ): Column<ClientDevice> => ({
    id,
    title: translate(isPhone ? short : title),
    label: translate(title),
    width: isPhone ? 74 : 92,
    value: (device) => device[id],
    cell: (device) =>
      areKnown && (
        <ClientSwitch
          label={`${device.name}: ${translate(title)}`}
          value={device[id]}
          onChange={(value) => onChange(device.id, value)}
        />
      ),
  });
  return [
    {
      id: 'name',
      title: translate('CUSTOMER_MANAGEMENT.DEVICES.NAME'),
      pinned: 'left',
      width: isPhone ? 130 : 180,
      value: ({ name }) => name,
      filter: 'text',
      cell: ({ name, type, icon }) => (
        <span className="tvx-client-device">
          {!isPhone && <HeaderIcon iconName={icon} />}
          <span title={name}>{name}</span>
          <small>{type}</small>
        </span>
      ),
    },
    column(
      'isVisible',
      'CUSTOMER_MANAGEMENT.DEVICES.VISIBLE',
      'CUSTOMER_MANAGEMENT.DEVICES.VISIBLE',
      setRight('visibility'),
    ),
    column(
      'mayRestart',
      'CUSTOMER_MANAGEMENT.DEVICES.MAY_RESTART',
      'CUSTOMER_MANAGEMENT.DEVICES.RESTART',
      setRight('power_management'),
    ),
    column(
      'mayBlock',
      'CUSTOMER_MANAGEMENT.DEVICES.MAY_BLOCK',
      'CUSTOMER_MANAGEMENT.DEVICES.BLOCK',
      setBlockable,
    ),
  ];
}

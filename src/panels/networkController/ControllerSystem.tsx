import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Facts } from '@/devices/detail/Facts';
import { humanFileSize } from '@/kit/values/humanFileSize';
import { useAccessPointStatistics } from '../accessPoint/accessPointStatistics';
import { withDashes } from '../controls/factLines';
import { translate } from '../panels.texts';
import { controllerDetails } from './controllerDetails';

const TEXTS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT';

/** How busy the controller is, and what runs on it. */
export function ControllerSystem() {
  const { deviceId } = useDeviceHost();
  const device = useDevice((device) => ({
    siteId: device.agent_id,
    system: controllerDetails(device).system,
  }));
  const { cpu, ram, total } = useAccessPointStatistics(device?.siteId ?? 0, deviceId);
  const { build_version, description } = device?.system ?? {};
  return (
    <Facts
      facts={withDashes([
        [translate('DEVICE.DETAILS.WYRESTORM.CPU'), cpu && `${cpu}%`],
        [
          translate('DEVICE.DETAILS.WYRESTORM.MEMORY'),
          ram?.usedPerc &&
            translate(`${TEXTS}.SYSTEM.MEMORY_USED`, {
              used: ram.usedPerc,
              total: humanFileSize(ram.total),
            }),
        ],
        [translate(`${TEXTS}.RADIO.DETAILS_LABELS.RX_BYTES`), total.rx && humanFileSize(total.rx)],
        [translate(`${TEXTS}.RADIO.DETAILS_LABELS.TX_BYTES`), total.tx && humanFileSize(total.tx)],
        [translate(`${TEXTS}.SYSTEM.BUILD`), build_version],
        [translate(`${TEXTS}.SYSTEM.DESCRIPTION`), description],
      ])}
    />
  );
}

/*
 * Shows the facts about a device's system together with its serial number. The operating system
 * comes from a question repeated every minute, while firmware and serial numbers are read from the
 * device that the page holds. Editing opens a layer that gets both serial numbers and reports the
 * saved one through onDeviceUpdate.
 */
import { useAnswer } from '@/api/useAnswer';
import { TitledCard } from '@/kit/cards/TitledCard';
import { openLayer } from '@/kit/layers/openLayer';
import { ONE_MINUTE } from '@/platform/dates';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { EditButton } from '../detail/EditButton';
import { Fact } from '../detail/Fact';
import { EditSerial } from './EditSerial';
import { translate } from './information.texts';
import { MakerSupport } from './MakerSupport';
import { discoveredSerial, shownSerial } from './serialNumber';
import { osInfo } from './systemFacts';

/** What runs on a device, and its serial number, which people may correct. */
export function SystemInfo() {
  const { deviceId, onDeviceUpdate } = useDeviceHost();
  const { answer: os } = useAnswer(osInfo(deviceId), { every: ONE_MINUTE });
  // The shown number is one merged value, but the form needs its two sources apart: with LABEL-2
  // typed over DISCOVERED-1 the card shows the first, and the form can still go back to the
  // second.
  const device = useDevice((device) => ({
    firmware: device.details?.firmware_version,
    serial: shownSerial(device),
    serials: {
      agentId: device.agent_id,
      own: device.user_serial,
      discovered: discoveredSerial(device),
    },
  }));
  // This has to stay below the hooks, which must run in the same order on every render.
  if (!device) return null;
  // A fact without a value gets no row, which also covers the time before the system's answer is
  // there.
  const facts = [
    [translate('OS_INFO.NAME'), os?.name],
    [translate('OS_INFO.VERSION'), os?.version],
    [translate('OS_INFO.BUILD'), os?.build_number],
    [translate('OS_INFO.FIRMWARE'), device.firmware],
  ] as const;
  // Unlike the facts above, the serial number keeps its row when empty, shown as two dashes, so
  // that the button for entering one stays within reach.
  const label = translate('SERIAL_NUMBER');
  return (
    <TitledCard title={translate('SYSTEM')}>
      <dl>
        {facts.map(
          ([name, value]) =>
            value && (
              <Fact key={name} name={name}>
                {value}
              </Fact>
            ),
        )}
        <Fact name={label}>
          {device.serial || '--'}
          <EditButton
            label={translate('EDIT_FIELD', { field: label })}
            onClick={() => openLayer(EditSerial, { deviceId, ...device.serials, onDeviceUpdate })}
          />
        </Fact>
        <MakerSupport />
      </dl>
    </TitledCard>
  );
}

/*
 * Draws the card of a controller: processor and memory use as bars, then rows that restart it,
 * list its endpoints and open its facts in a window. The figures come from systemUse in both
 * places, on the card through useDevice and in the window through `read`, which is passed on as a
 * function and runs there.
 */
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Fact } from '@/devices/detail/Fact';
import type { Device } from '@/domain/devices/Device';
import { TitledCard } from '@/kit/cards/TitledCard';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { openInformation } from '../controls/InformationWindow';
import { productFacts } from '../controls/productFacts';
import { RebootRow } from '../controls/RebootRow';
import { WindowRow } from '../controls/WindowRow';
import { translate } from '../panels.texts';
import { openEndpoints } from './EndpointsWindow';
import { systemUse } from './systemUse';

/** What routes sound and pictures through a building. */
export function MatrixController() {
  const { deviceId } = useDeviceHost();
  // The number counts the attached ids, without looking up the devices behind them.
  const device = useDevice((device) => ({
    ...systemUse(device.details),
    endpoints: device.getAttachedDevices().length,
  }));
  if (!device) return null;
  // Serves as the name of the row and as the title of the window that it opens.
  const title = translate('DEVICE.DETAILS.ONKYO.SYSTEM');
  return (
    <TitledCard title={translate('DEVICE.DETAILS.WYRESTORM.CONTROLLER')}>
      <dl>
        <Fact name={translate('DEVICE.DETAILS.WYRESTORM.CPU')}>
          <ProgressBar filledPercentage={device.cpu} />
        </Fact>
        <Fact name={translate('DEVICE.DETAILS.WYRESTORM.MEMORY')}>
          <ProgressBar filledPercentage={device.memory} />
        </Fact>
      </dl>
      <ul>
        <RebootRow />
        <WindowRow
          name={translate('DEVICE.DETAILS.WYRESTORM.ENDPOINTS')}
          hint={String(device.endpoints)}
          onClick={() => openEndpoints({ controllerId: deviceId })}
        />
        <WindowRow name={title} onClick={() => openInformation({ deviceId, title, read })} />
      </ul>
    </TitledCard>
  );
}

/**
 * Adds the two figures after withValue has done its sifting, so a load of 0 still has its line.
 */
function read(device: Device): [string, string][] {
  const { cpu, memory } = systemUse(device.details);
  // Number drops a trailing zero after the rounding: 12.34 becomes "12.3%", and 12.04 becomes
  // "12%" instead of "12.0%".
  return [
    ...productFacts(device),
    [translate('DEVICE.DETAILS.WYRESTORM.CPU'), `${Number(cpu.toFixed(1))}%`],
    [translate('DEVICE.DETAILS.WYRESTORM.MEMORY'), `${memory}%`],
  ];
}

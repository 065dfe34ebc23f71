/*
 * Draws a card of rows for one receiver: restart, firmware, and two windows with facts that open
 * on demand. The device id comes from the surrounding host. Both windows go through
 * openInformation, which gets a read function and not finished rows; inputsOf is such a reader,
 * while isSure is the question that FirmwareRow gets.
 */
import { askAbout } from '@/devices/actions/askAbout';
import { useDeviceHost } from '@/devices/detail/DeviceHost';
import type { Device } from '@/domain/devices/Device';
import { TitledCard } from '@/kit/cards/TitledCard';
import { FirmwareRow } from '../controls/FirmwareRow';
import { openInformation } from '../controls/InformationWindow';
import { productFacts } from '../controls/productFacts';
import { RebootRow } from '../controls/RebootRow';
import { WindowRow } from '../controls/WindowRow';
import { translate } from '../panels.texts';

/** The receiver as a whole: what it is, what it can play, its firmware. */
export function OnkyoReceiver() {
  const { deviceId } = useDeviceHost();
  const system = translate('DEVICE.DETAILS.ONKYO.SYSTEM');
  // A zone named Main Zone with the inputs TV and CD is read as the pair Main Zone and "TV, CD".
  // Zones without inputs are left out, so the list can be empty, and a text for that case goes
  // along.
  const inputs = translate('DEVICE.DETAILS.ONKYO.INPUTS');
  return (
    <TitledCard title={translate('DEVICE.DETAILS.ONKYO.RECEIVER')}>
      <ul>
        <RebootRow />
        <FirmwareRow asks={isSure} />
        <WindowRow
          name={system}
          onClick={() => openInformation({ deviceId, title: system, read: productFacts })}
        />
        <WindowRow
          name={inputs}
          onClick={() =>
            openInformation({
              deviceId,
              title: inputs,
              read: inputsOf,
              nothing: translate('DEVICE.DETAILS.ONKYO.NO_INPUTS'),
            })
          }
        />
      </ul>
    </TitledCard>
  );
}

/** Each zone with all that it could play. */
const inputsOf = ({ outlet }: Device): [string, string][] =>
  Object.values(outlet)
    .filter(({ details }) => details?.possible_inputs?.length)
    .map((zone) => [
      zone.name ?? zone.id,
      (zone.details?.possible_inputs ?? []).map(({ name }) => name).join(', '),
    ]);

/**
 * Returns what askAbout returns and starts no update itself. The question is passed as a text key,
 * the title and the button as finished texts.
 */
const isSure = (device: Device) =>
  askAbout(device, 'DEVICE.DETAILS.ONKYO.UPDATES.POPUP.SURE_TO_UPDATE_DEVICE_FIRMWARE', {
    iconClass: 'alert',
    title: translate('DEVICE.DETAILS.ONKYO.UPDATES.POPUP.TITLE'),
    okText: translate('DEVICE.DETAILS.ONKYO.UPDATES.POPUP.YES_UPDATE'),
  });

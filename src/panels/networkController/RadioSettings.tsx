import { useDevice } from '@/devices/detail/DeviceHost';
import { Facts } from '@/devices/detail/Facts';
import type { Device } from '@/domain/devices/Device';
import { withDashes } from '../controls/factLines';
import { type ComparedLine, SideBySide } from '../controls/SideBySide';
import { translate } from '../panels.texts';
import { controllerDetails } from './controllerDetails';

const TEXTS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.RADIO';
const LABELS = `${TEXTS}.DETAILS_LABELS` as const;

/** What the controller sets on the radios of all its access points. */
export function RadioSettings() {
  const device = useDevice(readRadios);
  if (!device) return null;
  const { common, radios, lines } = device;
  return (
    <>
      <section>
        <h3>{translate(`${TEXTS}.GLOBAL_TITLE`)}</h3>
        <Facts facts={common} />
      </section>
      {radios.length > 0 && <SideBySide columns={radios} lines={lines} />}
    </>
  );
}

const SETTINGS = {
  channel: `${TEXTS}.INDICATORS.CHANNEL.TITLE`,
  transmission_power: `${LABELS}.POWER_TRANSMISSION`,
  antenna: `${LABELS}.ANTENNA`,
  max_clients: `${LABELS}.MAX_CLIENTS`,
  max_vaps: `${LABELS}.MAX_VAPS`,
  max_key_entries: `${LABELS}.MAX_KEY_ENTRIES`,
} as const;

function readRadios(device: Device) {
  const { radio_properties: properties = {} } = controllerDetails(device);
  const radios = Object.values(device.outlet).filter(({ type }) => type === 'RADIO_PROPERTY');
  const names = Object.keys(SETTINGS) as (keyof typeof SETTINGS)[];
  return {
    common: withDashes([
      [translate(`${LABELS}.COUNTRY`), properties.country],
      [translate(`${LABELS}.ENVIRONMENT`), properties.environment],
      [translate(`${LABELS}.BEACON_INTERVAL`), properties.beacon_interval],
    ]),
    radios: radios.map(({ id }) => `${translate(`${TEXTS}.TITLE`)} ${id}`),
    lines: names.map(
      (name): ComparedLine => ({
        label: translate(SETTINGS[name]),
        values: radios.map(({ details }) => ({ text: String(details?.[name] ?? '--') })),
      }),
    ),
  };
}

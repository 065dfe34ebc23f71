import { radioBand } from '@/devices/connections/radioBand';
import type { Device } from '@/domain/devices/Device';
import { humanFileSize } from '@/kit/values/humanFileSize';
import type { TextKey } from '@/platform/texts';
import type { ComparedLine } from '../controls/SideBySide';
import { translate } from '../panels.texts';
import type { Traffic } from './accessPointStatistics';

interface Radio {
  id: string;
  isEnabled: boolean;
  channel: string;
  channels: string;
  airTime: string;
  busy: string;
  /** dBm */
  signal: number;
  noise: number;
}

export const radiosOf = ({ outlet }: Pick<Device, 'outlet'>): Radio[] =>
  Object.values(outlet)
    .filter(({ type }) => type === 'RADIO')
    .map(({ id, details }) => ({
      id,
      isEnabled: Boolean(details?.enabled),
      channel: String(details?.channel ?? ''),
      channels: String(details?.channels ?? '').replaceAll(/,\s*/g, ', '),
      airTime: String(details?.air_time ?? ''),
      busy: String(details?.air_time_busy ?? ''),
      signal: Number(details?.rssi_avg ?? 0),
      noise: Number(details?.noise_floor ?? 0),
    }));

const LABELS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.RADIO';
const decibels = (value: number) => (value === 0 ? '' : `${value}dBm`);
const size = (bytes: number | undefined) => (bytes ? String(humanFileSize(bytes)) : '');

/**
 * The radios side by side, so that a crowded one shows. What none of them reports has no line, but what they
 * count has its place, since it comes later.
 */
export function radioLines(
  radios: readonly Radio[],
  traffic: Record<string, Traffic>,
): ComparedLine[] {
  const line = (label: TextKey, read: (radio: Radio) => string): ComparedLine => ({
    label: translate(label),
    values: radios.map((radio) => ({ text: read(radio) })),
  });
  const trafficOf = ({ id }: Radio) => traffic[id.toLowerCase()];
  const lines: ComparedLine[] = [
    {
      label: translate(`${LABELS}.DETAILS_LABELS.STATUS`),
      values: radios.map(({ isEnabled }) => ({
        text: translate(isEnabled ? `${LABELS}.ENABLED` : `${LABELS}.DISABLED`),
        state: isEnabled ? 'fine' : 'down',
      })),
    },
    {
      label: translate(`${LABELS}.INDICATORS.CHANNEL.TITLE`),
      values: radios.map(({ channel }) => ({ text: channel, hint: radioBand(channel) })),
    },
    line(`${LABELS}.DETAILS_LABELS.CHANNELS_AVAILABLE`, ({ channels }) => channels),
    line(`${LABELS}.INDICATORS.RSSI_AVERAGE.TITLE`, ({ signal }) => decibels(signal)),
    line(`${LABELS}.INDICATORS.NOISE_FLOOR.TITLE`, ({ noise }) => decibels(noise)),
    line(`${LABELS}.DETAILS_LABELS.AIR_TIME_TOTAL`, ({ airTime }) => airTime),
    line(`${LABELS}.DETAILS_LABELS.AIR_TIME_BUSY`, ({ busy }) => busy),
  ];
  return [
    ...lines.filter(({ values }) => values.some(({ text }) => text !== '')),
    line(`${LABELS}.DETAILS_LABELS.RX_BYTES`, (radio) => size(trafficOf(radio)?.rx)),
    line(`${LABELS}.DETAILS_LABELS.TX_BYTES`, (radio) => size(trafficOf(radio)?.tx)),
  ];
}

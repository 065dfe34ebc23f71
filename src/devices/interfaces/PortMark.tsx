/*
 * Turns the state of a port into an icon, a colour and a text. The panel, the table and the
 * details card draw on the one lookup here, so they agree on how a port is doing.
 */
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './interfaces.texts';
import { isMissing, type ShownPort } from './readPorts';

const DETAIL = 'DEVICE.INTERFACES.INTERFACE_DETAIL';
/**
 * Keyed by the values of a port's operation.
 */
const looks = {
  'operation-up': { icon: 'online', color: 'online', text: `${DETAIL}.OPERATION_STATUS_UP` },
  'operation-down': { icon: 'idle', color: 'dark-gray', text: `${DETAIL}.OPERATION_STATUS_DOWN` },
  'admin-down': {
    icon: 'port-off',
    color: 'dark-gray',
    text: `${DETAIL}.ADMINISTRATION_STATUS_DOWN`,
  },
} as const;
/**
 * Keeps the text "Down" and changes only icon and colour, so the absence is seen but not read in
 * the status text.
 */
const missing = { ...looks['operation-down'], icon: 'offline', color: 'offline' } as const;

/** How a port is. Colour comes in only where its device is away. */
export function portLook(port: ShownPort) {
  // Comes first, so an absent device outweighs whatever the operation says.
  if (isMissing(port)) return missing;
  // A port without a known operation has no look; the text then falls back to a dash and the mark
  // to nothing.
  return port.operation && looks[port.operation];
}

export const statusText = (port: ShownPort): string => {
  const look = portLook(port);
  return look ? translate(look.text) : '–';
};

export function PortMark({ port }: { port: ShownPort }) {
  const look = portLook(port);
  return look ? <SvgIcon iconName={look.icon} color={look.color} size={1} /> : null;
}

/*
 * Works out what a table of ports shows and in which order its rows stand. Each column carries the
 * text of its cell and, where figures must not be compared as text, a number to sort by. A press
 * on a heading goes through nextSorting, and its result goes into inOrder, which looks the column
 * up again by id. No sorting is kept here: the caller holds it and passes it in.
 */
import { linkSpeed } from '@/kit/values/linkSpeed';
import { translate } from './interfaces.texts';
import { statusText } from './PortMark';
import { isPowering, isUnknown, type ShownPort } from './readPorts';

export interface PortColumn {
  id: 'NUMBER' | 'PLUGGED' | 'STATUS' | 'POWER' | 'SPEED' | 'IN' | 'OUT';
  isFigure?: boolean;
  text: (port: ShownPort) => string;
  /** What it sorts by; the text, unless given. */
  value?: (port: ShownPort) => number;
}

const NOTHING = '–';
/**
 * A plugged device counts as a link even when the port says it is down.
 */
const hasLink = ({ operation, plugged }: ShownPort) => operation === 'operation-up' || plugged;

/**
 * toFixed gives a text, so an idle port shows "0.0", which is truthy; the dash stands only for a
 * port without a link or without a counted rate.
 */
const rate = (way: 'in' | 'out') => (port: ShownPort) =>
  (hasLink(port) && port[way]?.toFixed(1)) || NOTHING;

/**
 * The -1 sorts ports that nobody counts below those that carry 0.
 */
const portColumns: readonly PortColumn[] = [
  { id: 'NUMBER', isFigure: true, text: ({ number }) => number },
  { id: 'PLUGGED', text: pluggedText },
  { id: 'STATUS', text: statusText },
  { id: 'POWER', isFigure: true, text: powerText, value: ({ poe }) => poe.watts ?? 0 },
  { id: 'SPEED', isFigure: true, text: speedText, value: ({ speed }) => speed },
  { id: 'IN', isFigure: true, text: rate('in'), value: (port) => port.in ?? -1 },
  { id: 'OUT', isFigure: true, text: rate('out'), value: (port) => port.out ?? -1 },
];

/** Most devices give no power through their ports. */
export const columnsOf = (ports: readonly ShownPort[]): readonly PortColumn[] =>
  ports.some(({ poe }) => poe.state !== 'no-poe')
    ? portColumns
    : portColumns.filter(({ id }) => id !== 'POWER');

export interface PortSorting {
  id: PortColumn['id'];
  isDown: boolean;
}

/** Of figures people look for the highest; after both ways the order is that of the device again. */
export function nextSorting(
  id: PortColumn['id'],
  sorting: PortSorting | undefined,
): PortSorting | undefined {
  // Columns with a sort value start downwards: POWER goes down, up, then undefined. NUMBER is a
  // figure too but has no such value, so it goes up, down, then undefined.
  const isDownFirst = portColumns.find((column) => column.id === id)?.value !== undefined;
  if (sorting?.id !== id) return { id, isDown: isDownFirst };
  return sorting.isDown === isDownFirst ? { id, isDown: !isDownFirst } : undefined;
}

/** Without an order the ports stand as the device has them. */
export function inOrder(ports: readonly ShownPort[], sorting: PortSorting | undefined) {
  const column = portColumns.find(({ id }) => id === sorting?.id);
  if (!column || !sorting) return ports;
  const { text, value } = column;
  const way = sorting.isDown ? -1 : 1;
  // The sort is stable and works on a copy, so equal ports keep the order of the device both ways
  // and the caller's list stays as it was. Numeric comparison puts "2/7" before "2/10".
  return ports.toSorted(
    (a, b) =>
      way *
      (value
        ? value(a) - value(b)
        : text(a).localeCompare(text(b), 'en', { numeric: true, sensitivity: 'base' })),
  );
}

function pluggedText(port: ShownPort): string {
  const { plugged, others } = port;
  if (plugged) return plugged.name;
  if (others.length > 0) return translate('DEVICE.INTERFACES.ONE_OF', { count: others.length });
  return translate(
    isUnknown(port) ? 'DEVICE.INTERFACES.NOT_KNOWN' : 'DEVICE.INTERFACES.NOTHING_PLUGGED',
  );
}

function powerText(port: ShownPort): string {
  const { state, watts } = port.poe;
  if (state === 'poe-off') return translate('DEVICE.INTERFACES.POE_OFF');
  if (!isPowering(port)) return NOTHING;
  // Only undefined means that no figure is known; a draw rounded to 0 watts is still shown as a
  // figure.
  return watts === undefined
    ? translate('DEVICE.INTERFACES.POE_ON')
    : translate('DEVICE.INTERFACES.WATTS', { watts });
}

export function speedText({ operation, speed }: ShownPort): string {
  // readPort turns a speed that was not told into 0, so 0 gets the dash here.
  return operation === 'operation-up' && speed > 0 ? linkSpeed(speed) : NOTHING;
}

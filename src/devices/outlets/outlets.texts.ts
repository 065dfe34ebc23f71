/*
 * Holds the wording for outlets and their power. Most entries are plain strings, some with
 * placeholders in double braces; where the wording depends on a count or on the form of a name,
 * the entry is a function of its parameters. The same table supplies the types of the keys and the
 * translate function that the outlet code calls.
 */
import { withTexts } from '@/platform/texts';

type OutletTexts = typeof outletTexts;
declare module '@/platform/texts' {
  // This has to be an interface, as only interfaces merge with a declaration in another module. A
  // key added to outletTexts becomes a known text key through it.
  interface Texts extends OutletTexts {}
}

/** "Port 7" in the middle of a sentence. */
const inSentence = (name: unknown): string =>
  String(name).replace(/^(Port|Outlet)(?= \d)/, (word) => word.toLowerCase());

/** Three have room for their names. */
const listed = (names: readonly string[]): string =>
  names.length > 3 ? `${names.length} devices` : names.join(', ');

/**
 * Callers must pass names as an array, since the cast checks nothing and a missing one would throw
 * at length. One name gives "Till restarts", two give "Till, Printer restart", and four give "4
 * devices restart".
 */
function whatRestarts({ host, names }: { host?: unknown; names?: unknown }): string {
  const devices = names as string[];
  if (devices.length === 0) return `${host} takes its power away for a moment.`;
  const restart = devices.length === 1 ? 'restarts' : 'restart';
  return `${host} takes its power away for a moment: ${listed(devices)} ${restart}.`;
}

/**
 * Needs an array of names as well. Two names give "Till, Printer are offline until the power is
 * back.", while an empty list gets a sentence that holds without knowing what is plugged in.
 */
function whatGoesOff({ names }: { names?: unknown }): string {
  const devices = names as string[];
  if (devices.length === 0) return 'What gets its power from there is offline until it is back.';
  const are = devices.length === 1 ? 'is' : 'are';
  return `${listed(devices)} ${are} offline until the power is back.`;
}

/**
 * Entries with bold tags go through translateMarkup, as in the questions before unlinking; the
 * others are used as plain text.
 */
export const outletTexts = {
  ADD_CUSTOM_NAME: 'Name of the outlet',
  OUTLET_PLACEHOLDER: 'Such as “Till” or “Rack, left”',
  'OUTLET.TAB': 'Outlets',
  'OUTLET.RENAME': 'Rename',
  'OUTLET.NOT_NAMED': 'The outlet was not renamed',
  'OUTLET.BANNER.TITLE': 'What is plugged into these outlets?',
  'OUTLET.BANNER.HINT': 'Connect the devices, so that you can switch them off and on remotely.',
  'OUTLET.LINK.ADD': 'Connect a Device',
  'OUTLET.LINK.ADD_FURTHER': 'Connect additional devices',
  'OUTLET.LINK.SEARCH': 'Search by name, address, maker',
  'OUTLET.LINK.IS_LINKED': 'Connected',
  'OUTLET.LINK.NOTHING': 'Nothing is connected',
  'OUTLET.LINK.FAILED': 'Your last operation may not have been saved.',
  'OUTLET.LINK.UNLINK': 'Unlink {{name}}',
  'OUTLET.LINK.UNLINK_ALL': 'Unlink all',
  'OUTLET.LINK.REMOVE_OUTLET': 'Remove outlet',
  'OUTLET.LINK.REMOVE_ALL': 'You are going to unlink <b>{{count}}</b> devices, are you sure?',
  'OUTLET.LINK.REMOVE_ONE':
    'You are going to unlink <b>{{name}}</b> from <b>{{outlet}}</b>, are you sure?',
  'DEVICE.UNLINK.UNLINK_DEVICE_OUTLET': 'Unlink device from outlet',
  'DEVICE.UNLINK.UNLINK_DEVICE': 'Unlink device',
  'DEVICE.UNLINK.YOU_ARE_GOING_TO_UNLIK_DEVICE':
    'You are going to unlink <b>{{name}}</b>, are you sure?',

  'OUTLET.POWER': 'Power',
  'OUTLET.UNLOCK_HOST': 'Unlock {{name}}',
  'OUTLET.NOT_SWITCHED': 'The power was not switched',
  'OUTLET.SWITCH_OFF': ({ name }: { name?: unknown }) =>
    `Switch off the power of ${inSentence(name)}?`,
  'OUTLET.SWITCH_OFF_HINT': whatGoesOff,
  'OUTLET.SWITCH_OFF_NOW': 'Switch off',
  'OUTLET.CYCLE.TITLE': ({ name }: { name?: unknown }) => `Power-cycle ${inSentence(name)}`,
  'OUTLET.CYCLE.HINT': whatRestarts,
  'OUTLET.CYCLE.NOW': 'Power-cycle',
  'OUTLET.CYCLE.RUNNING': 'Taking the power away...',
  'OUTLET.CYCLE.DONE': 'The power is coming back',
  'OUTLET.CYCLE.FAILED': 'The power was not cycled',
  'OUTLET.RIGHTS.NO_OUTLET': 'Nobody knows what powers it',
  'OUTLET.RIGHTS.UNCLEAR': 'It says one thing about its power, and draws another',
};

export const translate = withTexts(outletTexts);

/*
 * Holds the wording for device troubles and binds a translate function to it. The type of the
 * table is merged into the platform's Texts interface, so a key added here becomes known to the
 * type checker there too. Entries are plain strings, some with slots such as {{name}}, or
 * functions that build the sentence from their values.
 */
import { withTexts } from '@/platform/texts';

type TroubleTexts = typeof troubleTexts;
declare module '@/platform/texts' {
  interface Texts extends TroubleTexts {}
}

/**
 * Port 3 gives " (3)", so the sentence starts "Switch (3) still gives"; without a port the
 * brackets go as well.
 */
const port = ({ port: name }: { port?: unknown }) => (name ? ` (${name})` : '');

export const troubleTexts = {
  'DEVICE.THIS_DEVICE_WENT_DOWN': 'This device went down',
  'DEVICE.TROUBLE.HOST_DOWN': ({ name }: { name?: unknown }) =>
    `${name}, which connects it to the network, is offline too.`,
  'DEVICE.TROUBLE.NO_POWER': ({ name, ...at }: { name?: unknown; port?: unknown }) =>
    `${name}${port(at)} has switched off its power.`,
  'DEVICE.TROUBLE.STILL_POWERED': ({ name, ...at }: { name?: unknown; port?: unknown }) =>
    `${name}${port(at)} still gives it power.`,
  'DEVICE.TROUBLE.OPEN_HOST': 'Open {{name}}',
  'DEVICE.TROUBLE.SITE_OFFLINE':
    'Its site can’t be reached: this is how the device was when it was last heard of.',
  'DEVICE.TROUBLE.RESTARTING': 'It was restarted from here, and should be back in a few minutes.',
  'DEVICE.TROUBLE.NO_MAIN_ADDRESS': '{{address}} is its main address, but it no longer has it.',
  'DEVICE.TROUBLE.CHOOSE_ADDRESS': 'Choose another',
  'DEVICE.TROUBLE.NOT_REFRESHED': 'Its connections can’t be read: they may have changed since.',
  'DEVICE.TROUBLE.ERROR': 'Some of what this device reports can’t be read.',
  HOW_TO_FIX: 'How to fix it',
  CONTACT_SUPPORT_MORE_INFORMATION: 'Ask our support: they know more about this error.',
};

export const translate = withTexts(troubleTexts);

/*
 * Holds the wording of live ping and makes a `translate` bound to it. The keys are also merged
 * into the `Texts` interface, which affects type checking only.
 */
import { withTexts } from '@/platform/texts';

type LivePingTexts = typeof livePingTexts;
declare module '@/platform/texts' {
  interface Texts extends LivePingTexts {}
}

/**
 * The names in double braces have to match the values that the dialog passes, `count` and `all`.
 * The numbers in the hint are plain text and don't follow `PINGS`.
 */
export const livePingTexts = {
  'DEVICE.DETAILS.RTD.PING_NOW': 'Live ping',
  'DEVICE.DETAILS.RTD.PING_NOW_HINT': '60 pings in 30 seconds',
  'DEVICE.DETAILS.RTD.OFFLINE_DEVICE':
    'Only a device that is online can be pinged, and only while its site is online too.',
  'MERGE_DEVICES.PING_POPUP':
    'The address by which this merged device is reached is offline. Choose another one as its preferred interface.',
  'LIVE_PING.DELAY': 'Delay, ms',
  'LIVE_PING.LOST_PACKETS': 'Lost packets',
  'LIVE_PING.BEST': 'Best',
  'LIVE_PING.AVERAGE': 'Average',
  'LIVE_PING.WORST': 'Worst',
  'LIVE_PING.LOST': 'Lost',
  'LIVE_PING.NOW': 'ms now',
  'LIVE_PING.NO_ANSWER': 'No answer',
  'LIVE_PING.CONNECTING': 'Asking the site…',
  'LIVE_PING.COUNT': '{{count}} of {{all}}',
  'LIVE_PING.PROGRESS': 'Pings sent',
  'LIVE_PING.FAILED': 'The site could not be reached. Close this window and try again later.',
  'LIVE_PING.NOTHING_CHOSEN': 'Choose above what to show.',
};

export const translate = withTexts(livePingTexts);

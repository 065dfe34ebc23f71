/*
 * Holds the English texts about the downtime of a site, together with the picture for their
 * explanation, and adds their keys to the shared Texts interface. The exported translate is made
 * from the same object, so the texts and their types can't drift apart.
 */
import { withTexts } from '@/platform/texts';
import periods from './periods.svg';

/**
 * An interface can't extend typeof directly, so the type gets a name first.
 */
type DowntimeTexts = typeof downtimeTexts;
declare module '@/platform/texts' {
  interface Texts extends DowntimeTexts {}
}

/**
 * The 30 days in HINT and NONE are plain text and must change together with DAYS in
 * connectionHistory.
 */
export const downtimeTexts = {
  'DOWNTIME.TITLE': 'Downtime',
  'DOWNTIME.HINT': 'When the site lost its connection in the last 30 days',
  'DOWNTIME.NONE': 'The connection was never lost in the last 30 days',
  'DOWNTIME.UP': 'Online',
  'DOWNTIME.DOWN': 'Connection lost',
  'DOWNTIME.ALARM': 'Offline',
  'DOWNTIME.SINCE': 'Since {{time}}',
  'DOWNTIME.FROM': 'From {{time}}',
  'DOWNTIME.EXPLAIN': 'What does offline mean?',
  'TOOLTIP.NETWORK.HISTORY.INFO.TITLE': 'Downtime of a site',
  'TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_1':
    'The collector of a site keeps a connection to the service. ',
  'TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_2': 'When it breaks, the site has lost its connection. ',
  'TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_3':
    'If it does not come back within minutes, the site counts as offline, and people are told.',
  'TOOLTIP.NETWORK.HISTORY.INFO.IMG_1': periods,
  'TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_4':
    'While a site is offline, nothing is known of its devices.',
  'TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.TITLE': 'What to look at',
  'TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.PARAGRAPH_1':
    'Short losses at regular times often come from a router that renews its address. ',
  'TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.PARAGRAPH_2':
    'Long ones come from the provider, from a power cut, or from a collector that was unplugged. ',
  'TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.PARAGRAPH_3':
    'Route Analysis shows where packets are lost on the way.',
};

export const translate = withTexts(downtimeTexts);

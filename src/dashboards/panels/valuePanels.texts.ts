/*
 * Holds the texts of the value panels under their keys and exports the `translate` that the panels
 * call. Fixed texts are strings; those that depend on a number are functions of it. The module
 * declaration adds the same keys to the shared `Texts` interface, so the types follow this object
 * without a second list.
 */
import { counted } from '@/platform/counted';
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

/**
 * An interface can't extend a `typeof` expression directly, so it needs this named type.
 */
type ValuePanelsTexts = typeof valuePanelsTexts;
declare module '@/platform/texts' {
  interface Texts extends ValuePanelsTexts {}
}

/**
 * `counted` reads its number as `count`, so the entry for unknown devices renames `unknownDevices`
 * on the way. For the last line, 1 gives 'to see which one it is.', while 0 and 2 give 'to see
 * which ones they are.'
 */
export const valuePanelsTexts = {
  'MONITORING_DASHBOARDS.BUFFERBLOAT.LATENCY_LABEL': 'Latency under load',
  'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.QUALITY_GRADE': 'Line grade',
  'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.QUALITY_GRADE_DESCRIPTION_1':
    'How much slower the line answers while it is busy. From C on, calls and meetings suffer.',
  'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.QUALITY_GRADE_LEARN_MORE': 'What helps',
  'BUFFERBLOAT_SIDE_PANEL.LINK': guidePage('internet-lines/'),
  'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.PACKET_LOSS': 'Packet loss',
  'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.PACKET_LOSS_DESCRIPTION':
    'What never arrives. Lost packets make voices break up and downloads crawl.',
  'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.JITTER': 'Jitter',
  'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.JITTER_DESCRIPTION':
    'How much the time to answer varies. Calls and video need it steady.',

  'DHCP_SIDE_PANEL.DHCP_DESCRIPTION':
    'How often devices ask for an address. One that keeps asking may not get any.',
  'DHCP_SIDE_PANEL.WITHOUT_IP': 'Without an IP address',
  'DHCP_SIDE_PANEL.WITH_IP': 'With an IP address',
  'DHCP_SIDE_PANEL.UNKNOWN_SECTION.UNKNOWN_DEVICES': ({ unknownDevices: count }: Counted) =>
    counted('unknown device', 'unknown devices')({ count }),
  'DHCP_SIDE_PANEL.UNKNOWN_SECTION.FIRST_LINE': 'asked for an address, too',
  'DHCP_SIDE_PANEL.UNKNOWN_SECTION.DHCP_ENABLED': 'This site finds devices by such requests.',
  'DHCP_SIDE_PANEL.UNKNOWN_SECTION.PLEASE_WAIT': 'They appear after the next scan.',
  'DHCP_SIDE_PANEL.UNKNOWN_SECTION.LINK': 'Find devices by their requests',
  'DHCP_SIDE_PANEL.UNKNOWN_SECTION.LAST_LINE': ({ unknownDevices }: Counted) =>
    unknownDevices === 1 ? 'to see which one it is.' : 'to see which ones they are.',
  'DHCP_SIDE_PANEL.UNKNOWN_SECTION.NOT_ENABLED': 'The search was not switched on',

  'MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.ALERT_CONFIG': 'Who is told of conflicts',
  'MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.EDIT': 'Edit',
  'MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.TITLE': 'Addresses that several devices use',
  'MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.NO_CONFLICT_PLACEHOLDER':
    'Each device has an address of its own.',
  'MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.ALL_SITES': 'All sites',
};

/**
 * The value is `unknown` and the last line compares it strictly, so a string '1' or an absent
 * number takes the plural.
 */
interface Counted {
  unknownDevices?: unknown;
}

/**
 * Has to stand below `valuePanelsTexts`: a const can't be read before it is initialised.
 */
export const translate = withTexts(valuePanelsTexts);

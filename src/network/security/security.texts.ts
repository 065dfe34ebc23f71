/*
 * Holds the wording of the security screen: status lines, labels of findings, failure messages,
 * the dialogs that turn scans on or off, and the new devices. A name in double braces is filled in
 * by the caller, and one translated text can go into another. For a time of today, seenText gives
 * “today at 06:00 AM”, and scanText puts that into LAST_SCAN, which then reads “Last scan today at
 * 06:00 AM”.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so the declared keys cannot drift from those that have a wording.
 */
type SecurityTexts = typeof securityTexts;
/**
 * Types only: this block is gone once the code is compiled. What runs is the call of withTexts at
 * the end.
 */
declare module '@/platform/texts' {
  interface Texts extends SecurityTexts {}
}

/**
 * A finding with the key 443 reads “Port 443”, and one with 5060/UDP reads “Port forward
 * 5060/UDP”. The dialogs of the two scans are not built alike: the port scan has its opening
 * question under SECURITY.TCP_OPEN_PORT_SCANNER and two description keys, where the UPnP scan has
 * ENABLE.TITLE and one ENABLE.DESCRIPTION. JOINED is no plain string but is made by counted, from
 * a singular, a plural and a wording for none.
 */
export const securityTexts = {
  'SECURITY.STATUS': 'Status',
  'SECURITY.ALERTS': 'Alerts',
  'SECURITY.ALL_ALERTS': 'All alerts of the site',
  'SECURITY.TABS': 'Security',
  'SECURITY.KINDS': 'What to look at',
  'SECURITY.NEW_COUNT': '{{count}} new',
  'SECURITY.LAST_DAY': 'Last 24 hours',
  'SECURITY.UNKNOWN': 'unknown',

  'SECURITY.SCAN_RUNNING': 'A port scan is running. What it finds comes here by itself.',
  'SECURITY.FIRST_SCAN_RUNNING':
    'The first port scan is running. Its findings come here by itself.',
  'SECURITY.NEVER_SCANNED': 'Never scanned',
  'SECURITY.LAST_SCAN': 'Last scan {{time}}',
  'SECURITY.TO_LOOK_AT': 'To look at',
  'SECURITY.MARKED_SAFE': 'Marked as safe',
  'SECURITY.NOTHING': 'Nothing to look at',
  'SECURITY.NOT_OFFERED': 'Security scans are not booked for this site',
  'SECURITY.NOT_SCANNED': 'Nobody has looked',
  'SECURITY.NEW': 'New',
  'SECURITY.LAST_SEEN': 'Last seen {{time}}',
  'SECURITY.TODAY': 'today at {{time}}',
  'SECURITY.PORT': 'Port {{key}}',
  'SECURITY.USER_NAME': 'User “{{key}}”',
  'SECURITY.FORWARD': 'Port forward {{key}}',
  'SECURITY.SERVICE': 'Service {{key}}',
  'SECURITY.NOT_NAMED': 'The service gives no id for it, so nothing can be changed',
  'SECURITY.MARK_AS_SAFE': 'Mark as safe',
  'SECURITY.UNMARK': 'Unmark',
  'SECURITY.DELETE': 'Delete {{name}}',
  'SECURITY.NOT_MARKED': 'The finding was not marked as safe',
  'SECURITY.NOT_UNMARKED': 'The mark was not taken off',
  'SECURITY.NOT_DELETED': 'The finding was not deleted',

  'SECURITY.SCAN_AUTOMATICALLY': 'Scan automatically',
  'SECURITY.NOT_SWITCHED': 'The scan was not switched',
  'SECURITY.TCP_OPEN_PORT_SCANNER': 'Scan for open ports?',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.ENABLE.DESCRIPTION_1':
    'The site is scanned regularly for ports that can be reached from the Internet.',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.ENABLE.DESCRIPTION_2':
    'The first scan starts now and takes a few minutes.',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.ENABLE.YES_START': 'Yes, start',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.ENABLING': 'Turning the port scan on',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.DISABLE.TITLE': 'Stop the port scan?',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.DISABLE.DESCRIPTION':
    'Nobody is told any more when a port opens.',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.DISABLE.OK_STOP': 'Stop scanning',
  'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER.DISABLING': 'Turning the port scan off',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.ENABLE.TITLE': 'Scan for UPnP?',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.ENABLE.DESCRIPTION':
    'The gateway is asked regularly which ports it has opened for devices.',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.ENABLE.YES_START': 'Yes, start',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.ENABLING': 'Turning the UPnP scan on',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.DISABLE.TITLE': 'Stop the UPnP scan?',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.DISABLE.DESCRIPTION':
    'Nobody is told any more when a device has a port opened.',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.DISABLE.OK_STOP': 'Stop scanning',
  'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER.DISABLING': 'Turning the UPnP scan off',

  'SECURITY.DEVICE_DISCOVERY.JOINED': counted('device joined', 'devices joined', 'No new devices'),
  'SECURITY.DEVICE_DISCOVERY.GONE': 'A device that has left again',
  'SECURITY.DEVICE_DISCOVERY.FIRST_SEEN': 'First seen {{time}}',
  'SECURITY.DEVICE_DISCOVERY.NO_DEVICE_POPUP.TITLE': 'This device has left',
  'SECURITY.DEVICE_DISCOVERY.NO_DEVICE_POPUP.SUBTITLE':
    'It was on the network for a while, and is no longer among the devices of the site.',
};

/**
 * The text files beside this one export a translate of their own, so the import path decides which
 * texts are meant.
 */
export const translate = withTexts(securityTexts);

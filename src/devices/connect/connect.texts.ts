/*
 * Holds the English texts for remote connections and makes them known to the shared translation.
 * The type of the object is merged into Texts, so a key added here becomes a known key without a
 * second list. Components and functions of this folder read the texts through the translate
 * exported at the end.
 */
import { withTexts } from '@/platform/texts';

type ConnectTexts = typeof connectTexts;
/**
 * Merges with the interface of the texts module. This exists for the type checker only; at run
 * time the texts are handed over by withTexts.
 */
declare module '@/platform/texts' {
  interface Texts extends ConnectTexts {}
}

/**
 * Names in double braces are filled from the values given to translate: CONNECT.PORT with port 22
 * reads "Port 22". A name changed here must change at its callers too. CONNECT.NOTHING is a
 * function, because its second sentence appears only if the device is reachable. Some keys are
 * also used without translate, such as CONNECT.NOT_KEPT, which is passed as the failed option of
 * write. CONNECT.TITLE serves as card title, list label, button and action label, so a new wording
 * has to fit all of them.
 */
export const connectTexts = {
  'CONNECT.TITLE': 'Connect',
  'CONNECT.HINT': 'Web portal, console or desktop, from here',
  'CONNECT.CONNECT_TO': 'Connect to {{name}} on port {{port}}',
  'CONNECT.OTHER_PORT': 'Other port',
  'CONNECT.TCP': 'TCP tunnel',
  'CONNECT.TCP_TO': 'TCP tunnel to {{name}}',
  'CONNECT.NOTHING': ({ isReachable }: { isReachable?: unknown }) =>
    `No service was found on this device.${isReachable ? ' You can try another port.' : ''}`,
  'CONNECT.PORT': 'Port {{port}}',
  'CONNECT.IN_WINDOW': 'opens in a new window',
  'CONNECT.OPEN': 'Open',
  'CONNECT.OPEN_AGAIN': 'Open {{name}} on port {{port}}',
  'CONNECT.STILL_OPEN': 'connected',
  'CONNECT.LATEST': 'used recently',
  'CONNECT.TUNNEL_TO': 'to port {{port}}',
  'CONNECT.TUNNEL_ELSEWHERE':
    'Port {{port}} · open, but this browser does not know its address. Close it to get another one.',
  'CONNECT.COPY': 'Copy',
  'CONNECT.CLOSE': 'Close the tunnel to port {{port}}',
  'CONNECT.REMOVE': 'Remove {{name}} on port {{port}}',
  'CONNECT.USAGE': '{{percentage}}% of {{limit}} GB used by this site',
  'CONNECT.VIA_PORT': 'via port:',
  'CONNECT.REMOVE_ASK': 'Do you want to remove this custom connection?',
  'CONNECT.REMOVE_YES': 'Yes, Remove',
  'CONNECT.NOT_KEPT': 'The connection was not added',
  'CONNECT.NOT_REMOVED': 'The connection was not removed',
  'CONNECT.NOT_CLOSED': 'The connection was not closed',
  'CONNECT.NOT_OPENED': 'The connection was not opened',
  'CONNECT.SESSION_NOT_KEPT': "Colleagues can't close this tunnel",
  'CONNECT.CONNECTING_TO': 'Connecting to {{name}}',
  'CONNECT.PATIENCE': '{{protocol}}, port {{port}}. This can take up to a minute.',
  'CONNECT.GO_BACK': 'Close this window',
  'CONNECT.UNREACHABLE': 'Service Unreachable',
  'CONNECT.UNREACHABLE_HINT': '{{name}} does not answer on port {{port}}.',
  'CONNECT.BLOCKED': 'Popup blocked',
  'CONNECT.BLOCKED_HINT':
    'The connection is being created, but your browser is blocking popups.\nPlease enable them or try again.',
  'CONNECT.DEMO_HINT': 'In a real network this opens the device from wherever you are.',
  'CONNECT.PROTOCOL': 'Protocol',
  'CONNECT.VIA': 'Connect via port:',
  'CONNECT.WRONG_PORT': 'Please enter a valid port',

  'MERGE_DEVICES.CONNECT_POPUP':
    'The address by which this merged device is reached is offline. Choose another one as its preferred interface.',
  'DEVICE.DETAILS.CONNECT.CUSTOM_CONNECTION.TITLE': 'Connect to {{name}}',
  'DEVICE.DETAILS.CONNECT.CONNECTIONS_NUMBER_LIMIT.TITLE': 'No more connections',
  'DEVICE.DETAILS.CONNECT.CONNECTIONS_NUMBER_LIMIT.SUBTITLE':
    'This device holds no more connections of your own. Remove one that you no longer need.',
  'DEVICE.DETAILS.CONNECT.REMOVING_CONNECTION': 'Closing the connection...',
  'DEVICE.DETAILS.CONNECT.TCP_CONNECTION.TITLE': 'The tunnel is open',
  'DEVICE.DETAILS.CONNECT.TCP_CONNECTION.SUBTITLE':
    'Connect to this address with a client of your own:',
  'DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLICK_TO_COPY_HOST_DONE.TITLE': 'Copied',
  'DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLICK_TO_COPY_HOST_DONE.DESCRIPTION':
    'Paste the address into your client',
  'DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLOSE_POPUP.SUBTITLE':
    'Whoever is connected through this tunnel is cut off.',
  'DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLOSE_POPUP.OK_BTN': 'Close it',
};

/**
 * Also takes keys that are not listed above, such as CANCEL in the popup for a new connection.
 */
export const translate = withTexts(connectTexts);

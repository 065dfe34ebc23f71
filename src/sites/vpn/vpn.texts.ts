/*
 * Holds the texts of the cards and popups of remote access and makes the translate function that
 * the code beside it imports. The title of the page is not among them: VPN.PAGE has a file of its
 * own, which the description of the feature loads. Some keys are not translated where they are
 * used: openTunnel and closeTunnel pass keys such as VPN.OPENING_TUNNEL to sendWithLoader.
 */
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object below, so a new text is known to the types without a second list to
 * keep.
 */
type VpnTexts = typeof vpnTexts;
/**
 * Merges the keys into the one Texts interface that the labels extend too. The values are plain
 * strings to the compiler, so a key that stands in two such files gives no type error, and keys
 * have to be kept distinct by hand.
 */
declare module '@/platform/texts' {
  interface Texts extends VpnTexts {}
}

/**
 * A name in double braces is filled from the values given to translate, and has to match their
 * property: with { time: '18:00' }, VPN.OPEN_UNTIL reads "Open until 18:00". Two texts depend on
 * rules in openTunnel and must change with them: the message for old phones names iOS 13, which is
 * FIRST_IOS there, and the text without a routing choice promises that all traffic goes through
 * the site, which holds because the policy is then global.
 */
export const vpnTexts = {
  'DEMO_MODE.DESCRIPTION_VPN_FEATURE':
    'In a real network this takes your computer into the network of the site.',
  'VPN.TITLE': 'VPN on demand',
  'VPN.HINT': 'Your computer becomes part of the network of this site for some hours.',
  'VPN.NOT_OFFERED': "This site's collector opens no tunnels.",
  'VPN.OFFLINE_AGENT': 'The site is offline. A tunnel can be opened once it is back.',
  'VPN.OPEN': 'Open a VPN',
  'VPN.CLOSE': 'Close the VPN',
  'VPN.OPEN_UNTIL': 'Open until {{time}}',
  'VPN.ENDED_AT': 'Ended at {{time}}',
  'VPN.INFO.GLOBAL': 'All traffic of your computer goes through the site.',
  'VPN.INFO.ONLY_LAN': 'Only what is meant for the network of the site goes through it.',
  'VPN.OPENING_TUNNEL': 'Opening the VPN...',
  'VPN.TUNNEL_CREATED': 'The VPN is open',
  'VPN.NOT_OPENED': 'The VPN was not opened',
  'VPN.CLOSING_TUNNEL': 'Closing the VPN...',
  'VPN.TUNNEL_CLOSED': 'The VPN is closed',
  'VPN.NOT_CLOSED': 'The VPN is still open',
  'VPN.ROUTING.TITLE': 'What goes through the VPN',
  'VPN.ROUTING.GLOBAL': 'All traffic of this computer',
  'VPN.ROUTING.LOCAL': 'Only the network of the site',
  'VPN.POPUP.CONFIRM_OPEN_VPN.TITLE': 'Open a VPN to this site?',
  'VPN.POPUP.CONFIRM_OPEN_VPN.DESCRIPTION_NO_ROUTING_CHOICE':
    'All traffic of this computer will go through the site.',
  'VPN.POPUP.CONFIRM_OPEN_VPN.OK_BUTTON': 'Open it',
  'VPN.POPUP.VPN_ON_DEMAND_NOT_SUPPORTED.TITLE': 'This phone is too old',
  'VPN.POPUP.VPN_ON_DEMAND_NOT_SUPPORTED.DESCRIPTION': 'A VPN on demand needs iOS 13 or newer.',
  'VPN.POPUP.VPN_ON_DEMAND_NOT_SUPPORTED.BUTTON': 'Close',
  'VPN.POPUP.DOWNLOAD_ERROR.CANT_DOWNLOAD_VPN_CONFIG': 'The VPN profile could not be saved',
  'VPN.POPUP.CONFIRM_CLOSE_VPN.TITLE': 'Close the VPN?',
  'VPN.POPUP.CONFIRM_CLOSE_VPN.DESCRIPTION':
    'A VPN client that is still connected would leave your computer without a network.',
  'VPN.POPUP.CONFIRM_CLOSE_VPN.OK_BUTTON': 'Close it',
  'VPN.POPUP.CLOSE_VPN_CLIENT': 'I have disconnected my VPN client',
  'VPN.POPUP.REQUIRED_CHECKBOX_FIELD': 'Disconnect your VPN client first',
  'VPN.VPN_OPEN_DOWNLOAD_POPUP.TITLE': 'Your VPN profile',
  'VPN.VPN_OPEN_DOWNLOAD_POPUP.DESCRIPTION':
    'It is being saved. Open it with your VPN client to connect. Nothing was saved?',
  'VPN.VPN_OPEN_DOWNLOAD_POPUP.DOWNLOAD_LINK': 'Save it again',
  'VPN.VPN_OPEN_DOWNLOAD_POPUP.IMPORTANT_FILE':
    'Keep the file to yourself: whoever has it gets into the network of the site.',
  'VPN.NEW_CONNECTION': 'Add a connection',
  'VPN.IN_WINDOW': 'Web, SSH, RDP or Telnet, in a window',
  'VPN.TUNNEL': 'TCP tunnel, for a client of your own',
  'VPN.LATEST': 'Latest connections',
  'VPN.ONCE_BACK': 'Its devices can be reached once the site is back.',
  'VPN.NO_CONNECTIONS': 'Nobody has connected to a device of this site lately.',
  'VPN.NOT_TOLD': 'The latest connections could not be read.',
  'VPN.REMOVED_DEVICE': 'Removed device',
  'VPN.EVENTS': 'Remote connections',
  'VPN.FIND': 'Name, address, maker or place of a device',
  'VPN.FIND_HINT': 'Type at least {{count}} characters. Only devices that are online are found.',
  'VPN.FOUND_NOTHING': 'No device that is online matches',
  'VPN.FILTERS.ALL': 'All',
  'VPN.FILTERS.IMPORTANT': 'Important',
  'VPN.FILTERS.NOT_IMPORTANT': 'Not important',
  'VPN.FOUND': 'Devices to connect to',
};

export const translate = withTexts(vpnTexts);

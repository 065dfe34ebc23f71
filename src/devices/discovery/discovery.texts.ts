/*
 * Holds the wording of the discovery switch, of the card and dialog around it, of the toggle row
 * and of the question before a stop. Its keys also join the shared text types.
 */
import { withTexts } from '@/platform/texts';

type DiscoveryTexts = typeof discoveryTexts;
declare module '@/platform/texts' {
  interface Texts extends DiscoveryTexts {}
}

/**
 * Several keys are put together where they are used, so a search for the whole key misses them.
 * `ToggleRow` adds `ACTIVE` or `SUSPENDED`, `DiscoverySwitch` adds `FINDS` or `FINDS_NOTHING`, and
 * `StopDiscovery` adds `DESCRIPTION` and `DESCRIPTION_2` to its long prefix. A rename has to cover
 * those places as well.
 */
export const discoveryTexts = {
  'DEVICE.DEVICE_AUTO_DISCOVERY.TITLE': 'Device discovery',
  'DEVICE.DEVICE_AUTO_DISCOVERY.LABEL': 'Find new devices by itself',
  'DEVICE.DEVICE_AUTO_DISCOVERY.TOGGLE_ROW.STATUS.ACTIVE': 'Active',
  'DEVICE.DEVICE_AUTO_DISCOVERY.TOGGLE_ROW.STATUS.SUSPENDED': 'Suspended',
  'DEVICE.DEVICE_AUTO_DISCOVERY.FINDS': 'They appear in the device list.',
  'DEVICE.DEVICE_AUTO_DISCOVERY.FINDS_NOTHING':
    'Suspended: new devices don’t appear in the device list.',
  'DEVICE.DEVICE_AUTO_DISCOVERY.NOT_CHANGED': 'Device discovery was not changed',
  'DEVICE.DEVICE_AUTO_DISCOVERY.CONFIRM_POPUP.TITLE': 'Stop finding new devices?',
  'DEVICE.DEVICE_AUTO_DISCOVERY.CONFIRM_POPUP.CONFIRM_BUTTON': 'Stop finding them',
  'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.POPUP.DISABLE_AUTO_DISCOVERY.DESCRIPTION':
    'The collector no longer looks around on the network of this site. Devices that join it are not listed, not watched and cause no alerts, also when they don’t belong there.',
  'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.POPUP.DISABLE_AUTO_DISCOVERY.DESCRIPTION_2':
    'The devices that are listed already stay watched.',
  'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.DISCLAIMER':
    'I understand that nobody is told of new devices',
};

export const translate = withTexts(discoveryTexts);

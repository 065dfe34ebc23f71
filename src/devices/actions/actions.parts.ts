/*
 * Describes the device actions as data: when each is shown, what it says and what it runs. The
 * imports at the top serve only what is needed to display an action, while the code that performs
 * it sits behind `neededScript` and a dynamic `import` inside `run`; a static import of such a
 * module here would load it with the list. Switches get the wanted state as a third argument. Wake
 * alone has an urgency: 5 for a device that is known to be offline, is not cut off and is not
 * restarting, otherwise 0.
 */
import { neededScript } from '@/components/neededScript';
import type { Parts } from '@/platform/feature';
import { isCutOff } from '../connections/readConnections';
import { canChooseMainIp, canReboot, canSwitchWifi, canWake } from './actionRights';
import { translate } from './actions.texts';
import { isRestarting } from './restarts';
import { hasSonosWifi, isSonosWifiOn } from './sonosPlayer';

export const parts: Parts = {
  deviceActions: [
    {
      id: 'importance',
      icon: 'important-device',
      label: 'DEVICE.IMPORTANCE.TITLE',
      group: 'switch',
      isShown: () => true,
      // A function, so that the text is looked up when the hint is asked for and not while this
      // module loads.
      hint: () => translate('DEVICE.IMPORTANCE.HINT'),
      isOn: ({ vital }) => vital,
      edits: 'importance',
      // Without a third argument the switch counts as off, which stores the device as not
      // important.
      run: async (device, host, isOn = false) =>
        (await neededScript(() => import('./changeImportance'))).changeImportance(
          device,
          host,
          isOn,
        ),
    },
    {
      id: 'auto-wake',
      icon: 'auto-wake',
      label: 'DEVICE.AUTO_WAKE.LABEL',
      group: 'switch',
      isShown: ({ isDummy }) => !isDummy,
      hint: () => translate('DEVICE.AUTO_WAKE.HINT'),
      // Gives undefined, not false, for a device without details.
      isOn: ({ details }) => details?.auto_wol,
      run: async (device, _host, isOn = false) =>
        (await neededScript(() => import('./wakeDevice'))).changeAutoWake(device, isOn),
    },
    {
      id: 'sonos-wifi',
      icon: 'wifi',
      label: 'DEVICE.DETAILS.SONOS.WIFI.LABEL',
      group: 'switch',
      isShown: hasSonosWifi,
      right: canSwitchWifi,
      hint: () => translate('DEVICE.DETAILS.SONOS.WIFI.HINT'),
      isOn: isSonosWifiOn,
      run: async (device, _host, isOn = false) =>
        (await neededScript(() => import('./sonosWifi'))).changeSonosWifi(device, isOn),
    },
    {
      id: 'reboot',
      icon: 'alert-reboot',
      label: 'DEVICE.REBOOT.LABEL',
      group: 'now',
      isShown: ({ isDummy }) => !isDummy,
      right: canReboot,
      hint: () => translate('DEVICE.REBOOT.HINT'),
      run: async (device) =>
        (await neededScript(() => import('./rebootDevice'))).rebootDevice(device),
    },
    {
      id: 'wake',
      icon: 'wake',
      label: 'DEVICE.WAKE.TITLE',
      group: 'now',
      isShown: ({ isDummy }) => !isDummy,
      right: canWake,
      hint: () => translate('DEVICE.WAKE.HINT'),
      // Nothing gets to a device whose switch is offline too.
      urgency: (device) =>
        device.isOnline === false && !isCutOff(device) && !isRestarting(device) ? 5 : 0,
      run: async (device) => (await neededScript(() => import('./wakeDevice'))).wakeDevice(device),
    },
    {
      id: 'details',
      icon: 'edit',
      label: 'DEVICE.EDIT.DETAILS',
      group: 'fact',
      isShown: () => true,
      edits: 'details',
      // No field list is passed, so `editDetails` picks the fields itself.
      run: async (device, host) =>
        (await neededScript(() => import('./editDetails'))).editDetails(device, host),
    },
    {
      id: 'location',
      icon: 'edit',
      // Room and zone are joined with `||`, so an empty room still lets the zone count: '' and
      // 'Bar' give 'Edit the location', two empty ones give 'Add a location'.
      label: ({ details }) =>
        translate('DEVICE.EDIT.LOCATION', { isThere: details?.room || details?.zone }),
      group: 'fact',
      isShown: () => true,
      edits: 'location',
      // Same form as for the details, cut down to the two fields that the label looks at.
      run: async (device, host) =>
        (await neededScript(() => import('./editDetails'))).editDetails(device, host, [
          'room',
          'zone',
        ]),
    },
    {
      id: 'note',
      icon: 'edit',
      label: ({ details }) => translate('DEVICE.EDIT.NOTE_LABEL', { isThere: details?.user_note }),
      group: 'fact',
      isShown: () => true,
      edits: 'note',
      run: async (device, host) =>
        (await neededScript(() => import('./editDetails'))).editDetails(device, host, ['note']),
    },
    {
      id: 'main-ip',
      icon: 'main-ip',
      label: 'SELECT_MAIN_IP',
      group: 'setting',
      // A null or empty address hides the action.
      isShown: ({ ip }) => Boolean(ip),
      right: canChooseMainIp,
      hint: ({ ip }) => ip,
      edits: 'address',
      run: async (device) =>
        (await neededScript(() => import('./chooseMainIp'))).chooseMainIp(device),
    },
    {
      id: 'offline-rule',
      icon: 'offline-rule',
      label: 'DEVICE.STATUS_SETTINGS.TITLE',
      group: 'setting',
      isShown: ({ isDummy }) => !isDummy,
      hint: (device) => device.defineStatusUpdateTime().status_time,
      run: async (device) =>
        (await neededScript(() => import('./editOfflineRule'))).editOfflineRule(device),
    },
    {
      id: 'delete',
      icon: 'delete',
      label: 'DEVICE.DELETE_DEVICE',
      group: 'removal',
      isShown: () => true,
      run: async (device, host) =>
        (await neededScript(() => import('./removeDevice'))).removeDevice(device, host),
    },
  ],
};

/*
 * Switches the Wi-Fi of a Sonos player and watches until the player reports the new state. After
 * the checks and the question, the command is written and the device is read again at intervals,
 * ending at the first read that matches. If none does, or reading fails, a popup says so. The
 * running mark covers the command and the watching, so other screens can tell that the player is
 * still changing.
 */
import { isGivenUp, logFailure } from '@/api/failure';
import { write } from '@/api/write';
import type { Device } from '@/domain/devices/Device';
import { whileEditing } from '@/domain/devices/openSite/useDeviceEditing';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { pause } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import { canSwitchWifi } from './actionRights';
import { translate } from './actions.texts';
import { whileRunning } from './runningActions';
import { isSonosWifiOn, playerOf } from './sonosPlayer';

const BETWEEN_CHECKS = 8000;
/**
 * With a pause before each check, the player has 7 times 8000, or 56000 in the unit of the pause,
 * plus the time the reads take.
 */
const CHECKS = 7;

/** Settles once the player has followed, which takes its time, or has not. */
export async function changeSonosWifi(device: Device, isOn: boolean): Promise<void> {
  if (canSwitchWifi(device) !== true) return;
  if (!isOn && playerOf(device)?.ethernet_status !== 'UP') {
    // Without a cable the player could not be reached any more.
    return void inject('tvxPopup').alert({
      type: 'positive',
      iconClass: 'notice2',
      title: translate('DEVICE.DETAILS.SONOS.WIFI.DISABLED_POPUP.TITLE'),
      subTitle: translate('DEVICE.DETAILS.SONOS.WIFI.DISABLED_POPUP.SUBTITLE'),
      okText: translate('DEVICE.DETAILS.SONOS.WIFI.DISABLED_POPUP.OK_BTN'),
    });
  }
  // Only the question counts as editing; the long wait that follows lies outside it.
  if (!(await whileEditing(() => isSure(device, isOn)))) return;
  // The mark is kept until follow returns, not merely until the command is accepted, since the
  // state changes later.
  await whileRunning('wifi', device.id, async () => {
    const isAccepted = await write(() => inject('deviceService').wifiControl(device.id, isOn), {
      failed: 'DEVICE.DETAILS.SONOS.WIFI.UNAVAILABLE',
    });
    if (isAccepted) await follow(device, isOn);
  });
}

async function follow(device: Device, isOn: boolean): Promise<void> {
  // One signal is kept for the whole run, so the catch below asks about the same visit to the site
  // that the pauses were bound to.
  const site = siteLifetime.signal;
  try {
    for (let check = 1; check <= CHECKS; check++) {
      // The pause comes first because a read straight after the command would most likely still
      // show the old state.
      await pause(BETWEEN_CHECKS, site);
      if (isSonosWifiOn(await device.refresh(true)) === isOn) return;
    }
    // Reached only when every check still saw the old state.
    tell('DEVICE.DETAILS.SONOS.WIFI.UNCHANGED', 'DEVICE.DETAILS.SONOS.WIFI.NO_RESPONSE');
  } catch (error) {
    // Having left the site or given up the request is no failure of the player, so no popup
    // follows.
    if (site.aborted || isGivenUp(error)) return;
    logFailure('The player was not read', error);
    tell('DEVICE.DETAILS.SONOS.WIFI.UNAVAILABLE');
  }
}

async function isSure(device: Device, isOn: boolean): Promise<boolean> {
  const popup = isOn ? 'ENABLE_POPUP' : 'DISABLE_POPUP';
  const answer = await inject('tvxPopup').confirm({
    type: isOn ? 'positive' : 'negative',
    iconClass: 'wifi',
    title: translate(`DEVICE.DETAILS.SONOS.WIFI.${popup}.TITLE`, {
      deviceName: device.enriched_name,
    }),
    subTitle: translate(`DEVICE.DETAILS.SONOS.WIFI.${popup}.SUBTITLE`),
    okText: translate(`DEVICE.DETAILS.SONOS.WIFI.${popup}.OK_BTN`),
    okType: isOn ? 'tvx-positive' : 'tvx-negative',
  });
  return answer === true;
}

const tell = (title: TextKey, reason?: TextKey) =>
  void inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'notice2',
    title: translate(title),
    subTitle: reason && translate(reason),
  });

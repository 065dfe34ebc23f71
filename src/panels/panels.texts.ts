import { withTexts } from '@/platform/texts';

type PanelTexts = typeof panelTexts;
declare module '@/platform/texts' {
  interface Texts extends PanelTexts {}
}

export const panelTexts = {
  REBOOT_NOW: 'Reboot now',
  DESCRIPTION: 'Description',
  UNKNOWN: 'Unknown',
  CHANGE_STATUS: 'Change',
  PRODUCT_NAME: 'Name',
  PRODUCT_MODEL: 'Model',
  PRODUCT_SERIAL_NUMBER: 'Serial number',
  INTERNAL_TEMPERATURE_LEVEL: 'Temperature inside',
  'DEVICE.DETAILS.FIRMWARE_VERSION': 'Firmware',
  'DEVICE.DETAILS.FIRMWARE_UP_TO_DATE': 'The firmware is up to date',
  'PANELS.CONTROLS': 'Controls',
  UPGRADE: 'Upgrade',
  ON: 'On',
  OFF: 'Off',
  'PANELS.FIRMWARE.AVAILABLE': 'There is a newer version',
  'PANELS.FIRMWARE.UPDATING': 'Sending the order...',
  'PANELS.FIRMWARE.STARTED': 'The device installs its new firmware',
  'PANELS.FIRMWARE.FAILED': 'The firmware was not updated',
  'PANELS.FIRMWARE.NOT_OFFERED': 'It can not be updated from here',
  'PANELS.SHOW': 'Show',
  'PANELS.SHOW_WHAT': 'Show: {{name}}',
  'PANELS.NOT_CHANGED': 'Nothing was changed',
  'PANELS.RIGHTS.NO_PORT': 'Its control port was not found on the network',

  'DEVICE.DETAILS.ONKYO.ZONES': 'Zones',
  'DEVICE.DETAILS.ONKYO.NO_ZONES': 'It has no zones that can be switched from here',
  'DEVICE.DETAILS.ONKYO.PLAYS': 'Plays {{input}}',
  'DEVICE.DETAILS.ONKYO.NOT_SWITCHED': 'The zone was not switched',
  'DEVICE.DETAILS.ONKYO.RECEIVER': 'Receiver',
  'DEVICE.DETAILS.ONKYO.SYSTEM': 'System information',
  'DEVICE.DETAILS.ONKYO.INPUTS': 'Input sources',
  'DEVICE.DETAILS.ONKYO.NO_INPUTS': 'It does not tell its inputs',
  'DEVICE.DETAILS.ONKYO.UPDATES.POPUP.TITLE': 'Update the firmware?',
  'DEVICE.DETAILS.ONKYO.UPDATES.POPUP.SURE_TO_UPDATE_DEVICE_FIRMWARE':
    'Install the new firmware on <b>{{name}}</b>?<br>It is silent until it has restarted.',
  'DEVICE.DETAILS.ONKYO.UPDATES.POPUP.YES_UPDATE': 'Yes, update',

  'DEVICE.DETAILS.DENON.POWER_STATUS_TITLE': 'Power status',
  'DEVICE.DETAILS.SONY.CHANGE_STATUS_POPUP.TITLE': 'Change the power status',
  'DEVICE.DETAILS.SONY.CHANGE_STATUS_POPUP.SUBTITLE':
    'A soundbar that is off may leave the network. Then it can only be switched on by hand.',
  PAY_ATTENTION: 'Pay attention',
  APPLICATIONS: 'Applications',
  TERMINATE_ALL: 'Close all',
  'SONY_CONFIG.AV_INPUT_SOURCE': 'AV input',
  'SONY_CONFIG.POPUP.AV_TITLE': 'Choose the AV input',
  'SONY_CONFIG.POPUP.VIDEO_TITLE': 'Choose the video input',
  'SONY_CONFIG.TERMINATE_APPLICATIONS_POPUP.TITLE': 'All applications are closed',
  'SONY_CONFIG.TERMINATE_APPLICATIONS_POPUP.DESCRIPTION': 'The screen shows its home page again.',
  'SONY_CONFIG.APPLICATIONS_STAY': 'The applications were not closed',
  'VIDEO.INPUT_SOURCE': 'Video input',
  'AUDIO.VOLUME_STATUS': 'Volume',
  'AUDIO.VOLUME_STATUS_POPUP.TITLE': 'Change the volume',
  'AUDIO.VOLUME_STATUS_POPUP.INPUT_LABEL': 'Volume',
  'AUDIO.BOUNDS': 'From {{from}} to {{to}}',
  'AUDIO.MUTE': 'Mute',
};

export const translate = withTexts(panelTexts);

/*
 * Holds the English texts of the panels and gives them the translate function that they call with
 * a key. The type of the table is merged into the Texts interface of the platform module, so the
 * compiler knows the keys wherever that interface is used. The same table goes to withTexts at run
 * time, so types and texts have one source. A new text needs an entry in the table and nothing
 * else here.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the table, so an added or renamed key changes the type with it. The table may stand
 * further down because typeof in a type is resolved by the compiler and reads nothing at run time.
 * The values count as plain strings, so the type knows which keys exist but not what they say.
 */
type PanelTexts = typeof panelTexts;
/**
 * This adds to the existing module instead of declaring a new one, which works because the file
 * has imports and is a module itself. The path has to lead to the module that owns Texts.
 */
declare module '@/platform/texts' {
  // The body is empty because the keys are inherited. It must stay an interface: a type alias of
  // the same name can not merge with the one in the platform module.
  interface Texts extends PanelTexts {}
}

/**
 * The keys are flat: a dot is part of the name and opens no nested object. Names in double braces
 * are filled from the values given to translate, so AUDIO.BOUNDS with from 0 and to 100 reads
 * "From 0 to 100"; renaming one means changing its callers too. ON and OFF must keep their names,
 * as PowerRow looks them up by the power value of a zone. The panel tests find rows and buttons by
 * these words, so a new wording can break them.
 */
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

  'DEVICE.DETAILS.WYRESTORM.CONTROLLER': 'Controller',
  'DEVICE.DETAILS.WYRESTORM.CPU': 'Processor',
  'DEVICE.DETAILS.WYRESTORM.MEMORY': 'Memory',
  'DEVICE.DETAILS.WYRESTORM.TRANSMITTER.TITLE': 'Transmitter',
  'DEVICE.DETAILS.WYRESTORM.RECEIVER.TITLE': 'Receiver',
  'DEVICE.DETAILS.WYRESTORM.TRANSMITTER.PARAMETERS_TILE': 'Transmitter parameters',
  'DEVICE.DETAILS.WYRESTORM.RECEIVER.PARAMETERS_TILE': 'Receiver parameters',
  'DEVICE.DETAILS.WYRESTORM.STREAM': 'Stream information',
  'DEVICE.DETAILS.WYRESTORM.ENDPOINTS': 'Transmitters and receivers',
  'DEVICE.DETAILS.WYRESTORM.ENDPOINTS_SEARCH': 'Search by name, address, maker',
  'DEVICE.DETAILS.WYRESTORM.THIS_ONE': 'This device',
  'DEVICE.DETAILS.WYRESTORM.NO_ENDPOINTS': 'Nothing hangs on this controller',
  'DEVICE.DETAILS.WYRESTORM.NO_CONTROLLER': 'The controller that it hangs on is not known',
  'DEVICE.DETAILS.WYRESTORM.NOT_OFFERED': 'Its controller does not offer this',

  'DEVICE.DETAILS.WYRESTORM.RESTORE.LABEL': 'Factory settings',
  'DEVICE.DETAILS.WYRESTORM.RESTORE.NOW': 'Restore',
  'DEVICE.DETAILS.WYRESTORM.RESTORE.POPUP.TITLE': 'Restore the factory settings?',
  'DEVICE.DETAILS.WYRESTORM.RESTORE.POPUP.DESCRIPTION':
    '<b>{{name}}</b> forgets all that was set on it, and restarts.',
  'DEVICE.DETAILS.WYRESTORM.RESTORE.POPUP.OK_BUTTON': 'Yes, restore',
  'DEVICE.DETAILS.WYRESTORM.RESTORE.POPUP.RESTORING': 'Restoring the factory settings...',
  'DEVICE.DETAILS.WYRESTORM.RESTORE.POPUP.RESTORED': 'The device has its factory settings again',
  'DEVICE.DETAILS.WYRESTORM.RESTORE.POPUP.UNABLE_RESTORE': 'The factory settings were not restored',

  'PANELS.NETWORK.TITLE': 'Network configuration',
  'PANELS.NETWORK.EDIT': 'Edit',
  'PANELS.NETWORK.EDIT_WHAT': 'Edit: {{name}}',
  'PANELS.NETWORK.RESTARTING':
    'The device restarts with what was saved. Until it is back nobody knows more.',
  'PANELS.NETWORK.GATEWAY_AT': 'Gateway {{gateway}}',
  'PANELS.NETWORK.MODE': 'Address mode',
  'PANELS.NETWORK.MODES.static': 'Static',
  'PANELS.NETWORK.MODES.dhcp': 'DHCP',
  'PANELS.NETWORK.MODES.autoip': 'Auto IP',
  'PANELS.NETWORK.SUBNET_MASK': 'Subnet mask',
  'PANELS.NETWORK.GATEWAY': 'Gateway',
  'PANELS.NETWORK.CONTROL_PORT': 'Control port',
  'PANELS.NETWORK.AV_PORT': 'AV port',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.CONTROL_PORT.TITLE':
    'Edit the control port',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.AV_PORT.TITLE': 'Edit the AV port',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.TRANSMITTER.TITLE':
    'Network of the transmitter',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.RECEIVER.TITLE':
    'Network of the receiver',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.SAVE_WARNING_MODAL.TITLE':
    'The device restarts',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.SAVE_WARNING_MODAL.SUBTITLE':
    'With a wrong address nobody reaches it from here any more.',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.SAVING_NETWORK_CONFIGURATION':
    'Saving the network configuration...',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.DEVICE_REBOOTING':
    'The device is restarting...',
  'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.NETWORK_CONFIGURATION_SAVED':
    'The network configuration is saved',
  'PANELS.NETWORK.NOT_SAVED': 'The network configuration was not saved',
};

/**
 * Runs once, when the module loads. Keys also travel as strings without a call of translate beside
 * them, as in the failed props of switches and popups, so a search for its calls does not find
 * each use of a key.
 */
export const translate = withTexts(panelTexts);

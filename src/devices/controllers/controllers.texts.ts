/*
 * Holds the texts of the node screens and of restarting a Cresnet node, and makes their keys known
 * to the type of all texts. The type is derived from the object, so a new entry there is all it
 * takes to add a key.
 */
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

type ControllerTexts = typeof controllerTexts;
declare module '@/platform/texts' {
  interface Texts extends ControllerTexts {}
}

/**
 * Names in double braces are filled from the values given to translate. Entries with b tags
 * contain markup, and the warning about the controller goes through translateMarkup for that
 * reason. The battery level is a function, since its number is formatted first: 95 reads 95%.
 */
export const controllerTexts = {
  'CONTROLLERS.NONE': 'No controller here',
  'CONTROLLERS.NONE_HINT': 'The site has no controller of this kind any more.',
  'CONTROLLERS.NO_NODES': 'Nothing is connected to it.',
  'CONTROLLERS.NODE_GONE': 'It is no longer there',
  'CONTROLLERS.NODE_GONE_HINT': 'Its controller doesn’t know it any more.',
  'CONTROLLERS.OUTDATED': 'What is connected to the controllers could not be read again',
  'CONTROLLERS.OUTDATED_HINT': 'You see how it was last. It is tried again every minute.',
  'CONTROLLERS.CONTROLLER': 'Controller',
  'CONTROLLERS.ADDRESS': 'Address',
  'CONTROLLERS.ADDRESS_IS': 'Address {{address}}',
  'CONTROLLERS.STATUS': 'Status',
  'CONTROLLERS.BATTERY': 'Battery',
  'CONTROLLERS.BATTERY_LEVEL': ({ level }: { level?: unknown }) => `${figure(level)}%`,
  'CONTROLLERS.CHANNEL': 'Channel',
  'CONTROLLERS.CHANNEL_IS': 'Channel {{channel}}',
  'CONTROLLERS.PRODUCT_CODE': 'Product code',
  'CONTROLLERS.UNNAMED': 'Unknown product',
  'CONTROLLERS.PASSWORD_ERROR': 'Wrong password',
  'CONTROLLERS.LOCKED': 'Locked',
  'CONTROLLERS.CONNECTED': 'Connected',
  'CONTROLLERS.NOT_CONNECTED': 'Not connected',
  'CONTROLLERS.WAS_CONNECTED': 'Was connected',
  'CRESNET.REBOOT': 'Reboot',
  'CRESNET.REBOOT_TITLE': 'Reboot Device',
  'CRESNET.REBOOT_ASK': 'Do you want to reboot <b>{{name}}</b>?',
  'CRESNET.REBOOT_SURE': 'Yes, Reboot',
  'CRESNET.REBOOTING': 'Rebooting the device...',
  'CRESNET.REBOOTED': 'Operation Done',
  'CRESNET.NOT_REBOOTED': 'The device was not rebooted',
  'CRESNET.CONTROLLER_AWAY': 'The controller <b>{{name}}</b> is not reachable!',
};

/**
 * The screens also call this with keys from elsewhere, such as KIT.OFFLINE, so those texts must
 * have been loaded by another import.
 */
export const translate = withTexts(controllerTexts);

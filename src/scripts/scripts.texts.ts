/*
 * Holds the English words for setting up a script and makes them known to the app's texts. The
 * object is the single source: its type is merged into the shared Texts interface, and its values
 * go to withTexts, whose translate the script screens import from here.
 */
import { type Dictionary, withTexts } from '@/platform/texts';

type ScriptTexts = typeof scriptTexts;
declare module '@/platform/texts' {
  interface Texts extends ScriptTexts {}
}

/**
 * Double braces mark what the caller fills in: 'Remove {{value}}' with the value 49 reads 'Remove
 * 49'.
 */
export const scriptTexts = {
  'CUSTOM_DRIVERS.SCRIPT_SETUP.TITLE': 'Set up the script',
  'CUSTOM_DRIVERS.SCRIPT_SETUP.SUB_TITLE': 'It needs this to run on the device.',
  'CUSTOM_DRIVERS.SCRIPT_SETUP.SUB_TITLE_COLLABORATED':
    'Only the owner of the site can change these values.',
  'CUSTOM_DRIVERS.SCRIPT_SETUP.CREDENTIALS_SECTION.TITLE': 'User name and password',
  'CUSTOM_DRIVERS.SCRIPT_SETUP.CREDENTIALS_SECTION.USERNAME': 'User name',
  'CUSTOM_DRIVERS.SCRIPT_SETUP.CREDENTIALS_SECTION.PASSWORD': 'Password',
  'CUSTOM_DRIVERS.SCRIPT_SETUP.PARAMETER_SECTION.TITLE': 'Parameters',
  STORE_CREDENTIALS: 'Keep them for this device',
  STORE_CREDENTIALS_DESCRIPTION: 'Scripts sign in with them from now on.',
  'CUSTOM_DRIVERS.NOT_A_NUMBER': 'Enter a number',
  'CUSTOM_DRIVERS.ADD_VALUE': 'Add a value',
  'CUSTOM_DRIVERS.LIST_IS_FULL': '{{count}} values at most',
  'CUSTOM_DRIVERS.REMOVE_VALUE': 'Remove {{value}}',
} satisfies Dictionary;

export const translate = withTexts(scriptTexts);

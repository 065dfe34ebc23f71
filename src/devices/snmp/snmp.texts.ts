/*
 * Holds the English texts of the SNMP feature and builds the `translate` function that its other
 * modules import. The keys are also merged into the application's `Texts` interface, so the type
 * follows the table when an entry is added or renamed. An entry is either a plain string or a
 * function that chooses the wording from the values it is given.
 */
import { withTexts } from '@/platform/texts';

/**
 * An interface can't extend `typeof snmpTexts` directly, so the type needs a name of its own
 * first.
 */
type SnmpTexts = typeof snmpTexts;
declare module '@/platform/texts' {
  interface Texts extends SnmpTexts {}
}

/**
 * Keys are matched as exact strings, the one with spaces after `ERROR_CODES.` included. The tests
 * find buttons and messages by this wording, so a changed text can break them.
 */
export const snmpTexts = {
  SAVED: 'Saved',
  'ERROR_CODES.Agent does not support SNMPv3':
    'The collector of this site is too old for SNMP version 3. Update it first.',
  'SNMP_CREDENTIAL_MANAGER.TITLE': 'SNMP',
  'SNMP_CREDENTIAL_MANAGER.EDIT': 'Edit',
  'SNMP_CREDENTIAL_MANAGER.EDIT_LABEL': 'Edit the SNMP credentials',
  'SNMP_CREDENTIAL_MANAGER.COMMUNITIES': 'Version {{version}}, communities are set',
  'SNMP_CREDENTIAL_MANAGER.VERSION_3': 'Version 3',
  'SNMP_CREDENTIAL_MANAGER.SITE_DEFAULT': 'Read with the default of the site',
  'SNMP_CREDENTIAL_MANAGER.EDIT_SNMP_TITLE_DEVICE': 'SNMP credentials',
  'SNMP_CREDENTIAL_MANAGER.REFUSED_BEFORE': 'The device did not accept the last ones.',
  'SNMP_CREDENTIAL_MANAGER.VERSION': 'Version',
  'SNMP_CREDENTIAL_MANAGER.READ_COMMUNITY': 'Read community',
  'SNMP_CREDENTIAL_MANAGER.WRITE_COMMUNITY': 'Write community',
  'SNMP_CREDENTIAL_MANAGER.STAYS': 'Left empty, it stays as it is',
  'SNMP_CREDENTIAL_MANAGER.USER': 'User name',
  'SNMP_CREDENTIAL_MANAGER.AUTHENTICATION': 'Authentication',
  'SNMP_CREDENTIAL_MANAGER.AUTHENTICATION_KEY': 'Authentication key',
  'SNMP_CREDENTIAL_MANAGER.ENCRYPTION': 'Encryption',
  'SNMP_CREDENTIAL_MANAGER.ENCRYPTION_KEY': 'Encryption key',
  'SNMP_CREDENTIAL_MANAGER.NONE': 'None',
  'SNMP_CREDENTIAL_MANAGER.AS_DEFAULT': 'Also the default of this site',
  'SNMP_CREDENTIAL_MANAGER.AS_DEFAULT_HINT': 'For devices without credentials of their own',
  'SNMP_CREDENTIAL_MANAGER.NOT_SAVED': 'The credentials were not saved',
  'SNMP_CREDENTIAL_MANAGER.DEFAULT_NOT_SAVED': 'The default of the site stays as it was',
  'SNMP_CREDENTIAL_MANAGER.SUCCESS_POPUP_TEXT_TITLE': 'The credentials work',
  'SNMP_CREDENTIAL_MANAGER.SUCCESS_POPUP_TEXT': ({ plural }: Record<string, unknown>) =>
    plural ? 'The devices answer and are read now.' : 'The device answers and is read now.',
  'SNMP_CREDENTIAL_MANAGER.NEUTRAL_POPUP_TEXT_TITLE': 'The credentials are saved',
  'SNMP_CREDENTIAL_MANAGER.NEUTRAL_POPUP_TEXT': ({ plural }: Record<string, unknown>) =>
    `${plural ? 'The devices have' : 'The device has'} not answered yet. Its values show once it does; until then look whether SNMP is switched on there, and whether the credentials are right.`,
  'SNMP_CREDENTIAL_MANAGER.AUTHENTICATION_ERROR': 'The credentials were refused',
  'SNMP_CREDENTIAL_MANAGER.RETRY_WITH_OTHER_PARAMETERS': 'Enter others',
  'SNMP_CREDENTIAL_MANAGER.PROCEED_ANYWAY': 'Keep them',
};

/**
 * Values for a text go in as the second argument:
 * `translate('SNMP_CREDENTIAL_MANAGER.SUCCESS_POPUP_TEXT', { plural: false })` gives 'The device
 * answers and is read now.'
 */
export const translate = withTexts(snmpTexts);

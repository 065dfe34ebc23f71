/*
 * Holds the English wording of the alert conditions, makes its keys known to the type checker, and
 * offers the function that looks them up. An entry is either a fixed text, one with a place to
 * fill in, or a function of the values it is given.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

type MonitoringTexts = typeof monitoringTexts;
/**
 * Merges these keys into the shared Texts interface, so a new entry below is known there without
 * being declared again.
 */
declare module '@/platform/texts' {
  interface Texts extends MonitoringTexts {}
}

/**
 * Tests find fields, buttons and messages by these words, so rewording one can break them. The
 * entry for a value takes its place or false: false gives "Value" for a single one, 2 gives "Value
 * 2". The three descriptions of the deletion are read as one passage and must still fit together,
 * with the singular kept for a count of exactly 1.
 */
export const monitoringTexts = {
  AND: 'and',
  'MONITORING_PROFILES.LIST.TITLE': 'Tell somebody when the value…',
  'MONITORING_PROFILES.LIST.NEW': 'New condition',
  'MONITORING_PROFILES.LIST.EDIT': 'Change {{name}}',
  'MONITORING_PROFILES.LIST.CHANNELS': counted('channel', 'channels', 'nobody is told'),
  'MONITORING_PROFILES.LIST.NOT_CHANGED': 'The condition was not changed',
  'MONITORING_PROFILES.LIST.LOADING_ERROR_MESSAGE': 'The conditions could not be read',
  'MONITORING_PROFILES.LIST.LOADING_ERROR_RETRY_TEXT': 'Try again',

  'MONITORING_PROFILES.DETAIL.CONDITION': 'Warn when the value',
  'MONITORING_PROFILES.DETAIL.CHOOSE': 'Choose…',
  'MONITORING_PROFILES.DETAIL.VALUE': ({ place }: { place?: unknown }) =>
    place ? `Value ${place}` : 'Value',
  'MONITORING_PROFILES.DETAIL.UNIT': 'Unit',
  'MONITORING_PROFILES.DETAIL.NO_CONDITION': 'Choose how the value is compared',
  'MONITORING_PROFILES.DETAIL.NO_VALUE': 'Enter what it is compared with',
  'ALERTS.NO_NUMBER': 'Enter a number without its unit, like 80 or 0.5',
  'ALERTS.ENDS_BEFORE': 'Enter the higher value here',
  'MONITORING_PROFILES.DETAIL.TELLS_NOBODY': 'Choose at least one channel, or nobody is told',
  'MONITORING_PROFILES.DETAIL.NOT_SAVED': 'The condition was not saved',
  'MONITORING_PROFILES.DETAIL.CONTACT_CHANNELS_CALL_TO_ACTION': 'Who is told',
  'MONITORING_PROFILES.DETAIL.OPERANDS.EQUAL': 'is equal to',
  'MONITORING_PROFILES.DETAIL.OPERANDS.GREATER_THAN': 'is above',
  'MONITORING_PROFILES.DETAIL.OPERANDS.GREATER_THAN_OR_EQUAL': 'is at least',
  'MONITORING_PROFILES.DETAIL.OPERANDS.LESS_THAN': 'is below',
  'MONITORING_PROFILES.DETAIL.OPERANDS.LESS_THAN_OR_EQUAL': 'is at most',
  'MONITORING_PROFILES.DETAIL.OPERANDS.RANGE': 'is between',
  'MONITORING_PROFILES.DETAIL.OPERANDS.CONTAIN': 'contains',
  'MONITORING_PROFILES.DETAIL.OPERANDS.NOT_CONTAIN': 'does not contain',
  'MONITORING_PROFILES.DETAIL.OPERANDS.DIFFERENT': 'is not',
  'MONITORING_PROFILES.DETAIL.OPERANDS.CHANGED': 'has changed',
  'MONITORING_PROFILES.DETAIL.OPERANDS.IP_CONFLICT': 'two devices use one address',
  'MONITORING_PROFILES.DETAIL.DELETE.BUTTON': 'Delete',
  'MONITORING_PROFILES.DETAIL.DELETE.FAILED': 'The condition was not deleted',
  'MONITORING_PROFILES.DETAIL.DELETE.POPUP.TITLE': 'Delete this condition?',
  'MONITORING_PROFILES.DETAIL.DELETE.POPUP.DESCRIPTION_1': ({ count }: { count?: unknown }) =>
    `It watches ${counted('value', 'values')({ count })}.`,
  'MONITORING_PROFILES.DETAIL.DELETE.POPUP.DESCRIPTION_2': 'Once it is deleted,',
  'MONITORING_PROFILES.DETAIL.DELETE.POPUP.DESCRIPTION_3': ({ count }: { count?: unknown }) =>
    `nobody is told any more about ${count === 1 ? 'this value' : `these ${figure(count)} values`}.`,
  'MONITORING_PROFILES.DETAIL.DELETE.POPUP.DELETE_BUTTON': 'Delete',

  'MONITORING_PROFILES.CONTACT_CHANNELS.ADD': 'Add channels',
  'MONITORING_PROFILES.CONTACT_CHANNELS.CONFIGURE_MORE_CONTACT_CHANNELS': 'Set up more channels',
  'MONITORING_PROFILES.CONTACT_CHANNELS.ADD_N_CHANNELS': ({
    channelCount,
  }: {
    /**
     * Passed on as count, the name that counted reads: 2 gives "Choose 2 channels".
     */
    channelCount?: unknown;
  }) => `Choose ${counted('channel', 'channels', 'channels')({ count: channelCount })}`,
};

/**
 * Takes keys from elsewhere as well: the form asks it for KIT.SAVE and NAME, which are not in the
 * table above.
 */
export const translate = withTexts(monitoringTexts);

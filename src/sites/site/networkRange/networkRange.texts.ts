/*
 * Holds the words of the warning about a network that is watched in part, and adds their keys to
 * the `Texts` type of the platform. `translate` is built from the same object. `useSilencing`
 * imports the file without taking anything from it, as it passes on only a key.
 */
import { withTexts } from '@/platform/texts';

type RangeTexts = typeof rangeTexts;
declare module '@/platform/texts' {
  interface Texts extends RangeTexts {}
}

/**
 * Names in double braces are filled by the caller, who must pass the same names, such as `first`
 * and `last` for the range. DESCRIPTION_2 and DESCRIPTION_3 are pieces of one sentence, so a
 * change to one has to fit the other.
 */
export const rangeTexts = {
  'AGENT.NETWORK_MONITORING_ISSUE.TITLE': 'Only a part of the network is watched',
  'AGENT.NETWORK_MONITORING_ISSUE.BAR_WARNING_LINK': 'Which part?',
  'AGENT.NETWORK_MONITORING_ISSUE.BAR_HINT': 'It is larger than this site may watch',
  'AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_1':
    'This site watches networks of up to {{addresses}} addresses (/{{greatestNetmask}}).',
  'AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_4':
    'The network at {{interfaceName}} is larger (/{{netmask}}): it goes from {{potentialRange}}.',
  'AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_5':
    'Devices from {{currentRange}} are watched, all others are not.',
  'AGENT.NETWORK_MONITORING_ISSUE.RANGE': '{{first}} to {{last}}',
  'AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_2': 'To have more of it watched, write to',
  'AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_3': 'and name this site.',
  'AGENT.NETWORK_MONITORING_ISSUE.NOT_SILENCED': 'The warning stays',
  'AGENT.NETWORK_MONITORING_ISSUE.DISMISS': 'Never show this again',
  NEVER_SHOW_THIS_AGAIN: 'Never show this again for this site',
  SURE_NEVER_SHOW_AGAIN:
    'Never show this warning again? Nobody will be warned about the network of this site any more.',
};

export const translate = withTexts(rangeTexts);

/*
 * Holds the wording of the discovery screens and the translate function bound to it. The module
 * declaration merges the keys into the shared Texts type, so a key added below becomes known there
 * without a second list.
 */
import { type Dictionary, withTexts } from '@/platform/texts';

type DiscoveryTexts = typeof discoveryTexts;
declare module '@/platform/texts' {
  interface Texts extends DiscoveryTexts {}
}

/**
 * The satisfies check compares the entries with Dictionary but keeps their exact keys, which
 * DiscoveryTexts is derived from. INSTALL is a function because its wording depends on found.
 * Names in double braces are filled in by the caller: page 1 and count 3 give "1 of 3".
 */
export const discoveryTexts = {
  'AGENT_DISCOVERY.WHERE': 'On the network of this phone',
  'AGENT_DISCOVERY.SEARCHING': 'Searching',
  'AGENT_DISCOVERY.FOUND': 'Collector found',
  'AGENT_DISCOVERY.CONFIGURE_MESSAGE':
    'Connect it to your account. Its own page opens; come back here when you are done.',
  'AGENT_DISCOVERY.CONFIGURE': 'Set it up',
  'AGENT_DISCOVERY.NOT_EXPECTED': 'Not the one you expected?',
  'AGENT_DISCOVERY.INSTALL': ({ found }) =>
    found ? 'Install another collector' : 'Install a collector',
  'AGENT_DISCOVERY.INSTALL_HINT': 'On a computer or box that stays on',
  'AGENT_DISCOVERY.TIPS.PAGE': '{{page}} of {{count}}',
  'AGENT_DISCOVERY.TIPS.NEXT': 'Next',
  'AGENT_DISCOVERY.TIPS.MORE': 'Read more in the Help Center',
  'AGENT_DISCOVERY.TIPS.CHOOSE': 'Choose a computer or box that stays on',
  'AGENT_DISCOVERY.TIPS.CHOOSE_HINT': 'It must be in the network you look after.',
  'AGENT_DISCOVERY.TIPS.INSTALL': 'Install the collector on it',
  'AGENT_DISCOVERY.TIPS.INSTALL_HINT':
    'Sign in on that computer: "Add site" tells how, for each platform.',
  'AGENT_DISCOVERY.TIPS.ACTIVATE': 'Activate it',
  'AGENT_DISCOVERY.TIPS.ACTIVATE_HINT': 'Your site then appears by itself.',
} satisfies Dictionary;

export const translate = withTexts(discoveryTexts);

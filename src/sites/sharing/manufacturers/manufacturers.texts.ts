/*
 * Holds the wording of the manufacturer card, its confirming popups and the notice after a grant.
 * The keys are merged into the shared Texts interface, and translate() is made from the same
 * object, so a key is written down once.
 */
import { type Dictionary, withTexts } from '@/platform/texts';

type ManufacturerTexts = typeof manufacturerTexts;
declare module '@/platform/texts' {
  interface Texts extends ManufacturerTexts {}
}

/**
 * ManufacturerSupport builds the keys STOPPED and EXPIRED from the state of an access, so they
 * have to match its names. FULL_ACCESS is a function because its comma depends on the value: "3
 * hrs" gives "Full access, 3 hrs left", no time gives "Full access".
 */
export const manufacturerTexts = {
  'MANUFACTURERS.TITLE': 'Manufacturer support',
  'MANUFACTURERS.FOR_THREE_HOURS': 'For three hours',
  'MANUFACTURERS.NONE': 'No manufacturer offers support for this site.',
  'MANUFACTURERS.NOT_SHARED': 'Not shared',
  'MANUFACTURERS.NOT_CHANGED': 'The access was not changed',
  'MANUFACTURERS.NO_SUPPORT': 'Gives no support here',
  'MANUFACTURERS.FULL_ACCESS': ({ left }) => `Full access${left ? `, ${left} left` : ''}`,
  'MANUFACTURERS.STOPPED': 'Stopped {{time}}',
  'MANUFACTURERS.EXPIRED': 'Ended {{time}}',
  'MANUFACTURERS.SUPPORT': 'Manufacturer Support',
  'MANUFACTURERS.CONFIRM_SHARING':
    'Confirm that you want to grant full access to agent "{{site}}" to {{name}}?',
  'MANUFACTURERS.SHARE_WITH': 'Share with {{name}}',
  'MANUFACTURERS.CONFIRM_STOP':
    'Confirm that you want to stop sharing access to agent "{{site}}" with {{name}}?',
  'MANUFACTURERS.STOP_SHARING': 'Stop sharing',
  'MANUFACTURERS.ACCESS_GRANTED': 'Access Granted',
  'MANUFACTURERS.CONTACT_THEM':
    "Please contact {{name}}'s support via phone or chat when using this service.\nYou will need to inform the {{name}} support team about the nature of the request.",
  'MANUFACTURERS.IN_A_REAL_SCENARIO':
    'In a real scenario, this feature allows you to receive support by manufacturers granting them a limited time access to your agent',
} satisfies Dictionary;

export const translate = withTexts(manufacturerTexts);

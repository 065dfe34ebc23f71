/*
 * Holds the English words of the integrations page and makes their keys known to the application's
 * text type. The titles and hints of INTEGRATION_KINDS are checked against text keys, so renaming
 * one of theirs here means renaming it there too. The exported translate is bound to these texts.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a text added below becomes a known key without a second list.
 */
type IntegrationTexts = typeof integrationTexts;
declare module '@/platform/texts' {
  interface Texts extends IntegrationTexts {}
}

export const integrationTexts = {
  'INTEGRATIONS.SERVICES': 'Services',
  'INTEGRATIONS.SCRIPTS': 'Scripts',
  'INTEGRATIONS.TICKETS': 'Ticket systems',
  'INTEGRATIONS.TICKETS_HINT': 'Alerts open tickets there',
  'INTEGRATIONS.DOCUMENTATION': 'Documentation',
  'INTEGRATIONS.DOCUMENTATION_HINT': 'Sites and devices stay the same in both places',
  'INTEGRATIONS.MESSAGES': 'Messages',
  'INTEGRATIONS.MESSAGES_HINT': 'Alerts as chat messages',
  'INTEGRATIONS.PROJECTS': 'Projects',
  'INTEGRATIONS.PROJECTS_HINT': 'Brings in planned equipment',
  'INTEGRATIONS.OTHERS': 'Other services',
  'INTEGRATIONS.OTHERS_HINT': 'Open in the browser',
  'INTEGRATIONS.NEW': 'New',
  'INTEGRATIONS.CONNECTED': 'Connected',
  'INTEGRATIONS.NOT_READ': 'What is connected could not be read',
  'INTEGRATIONS.NOT_READ_HINT': 'You can still open each service.',
  'INTEGRATIONS.UNFINISHED': 'Set-up not finished',
  'INTEGRATIONS.CONNECT': 'Connect it',
  'INTEGRATIONS.MANAGE': 'See and change how it is connected',
  'INTEGRATIONS.FINISH': 'Go on with the set-up',
  'EXTERNAL_INTEGRATIONS.SECTION_TITLE': 'Integrations',
  'EXTERNAL_INTEGRATIONS.MOBILE_WARNING':
    'Services are connected in a browser: open {{productName}} on a computer to set this one up.',
};

export const translate = withTexts(integrationTexts);

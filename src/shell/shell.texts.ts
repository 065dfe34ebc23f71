/*
 * Holds the shell's texts by key and offers a translate function for them. The type is derived
 * from the object, so a key added there is known to the compiler without a second list.
 */
import { withTexts } from '@/platform/texts';

type ShellTexts = typeof shellTexts;
declare module '@/platform/texts' {
  interface Texts extends ShellTexts {}
}

/**
 * The ROLE keys end in a user type, and two types may share a text: STANDARD and PARTNER both read
 * 'Owner'.
 */
export const shellTexts = {
  'SHELL.DEMO': 'Demo Mode',
  'SHELL.DEMO_HINT': 'Some features may not be available',
  'SHELL.ACTING': 'Impersonate User',
  'SHELL.ACTING_AS': 'You will now act as',
  'SHELL.ACTING_RIGHTS': 'and have full access to their Agents',
  'SHELL.NO_SITES': "Ooops... Can't connect to the server",
  'SHELL.SIGN_OUT': 'Sign out',
  'SHELL.OPENING': 'The next screen is on its way',
  'ROLE.STANDARD': 'Owner',
  'ROLE.PARTNER': 'Owner',
  'ROLE.TEAM_LEADER': 'Team leader',
  'ROLE.DEPUTY': 'Deputy',
  'ROLE.MINION': 'Team member',
  'ROLE.DIRECTOR': 'Director',
  'ROLE.MANAGER': 'Manager',
  'ROLE.AREA_MEMBER': 'Area member',
  'ROLE.CUSTOMER': 'Customer',
  'ROLE.MANUFACTURER': 'Manufacturer',
  'AGENT_NOT_AVAILABLE_REDIRECT.TITLE': 'This site is not available',
  'AGENT_NOT_AVAILABLE_REDIRECT.SUBTITLE':
    'It was removed, was only offered to you, or your access to it has ended. Here are the sites that you can open.',
  'NAVIGATION_ERROR_POPUP.TITLE': 'The site could not be opened',
  'NAVIGATION_ERROR_POPUP.SUBTITLE': 'The service did not send its data. Try again in a moment.',
};

/**
 * Modules that import translate from here load these texts along with it.
 */
export const translate = withTexts(shellTexts);

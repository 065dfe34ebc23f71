/*
 * Holds the English texts of the question asked after idleness, merges their keys into the shared
 * Texts type and binds a translate function to them.
 */
import { withTexts } from '@/platform/texts';

type IdleTexts = typeof idleTexts;
declare module '@/platform/texts' {
  interface Texts extends IdleTexts {}
}

export const idleTexts = {
  'IDLE.TITLE': 'Session suspended',
  'IDLE.SUBTITLE': 'To continue working, please enter your account password',
  'IDLE.PASSWORD': 'Enter your Password',
  'IDLE.EMPTY': 'Please enter a Password',
  'IDLE.WRONG': 'Wrong password',
  'IDLE.RESUME': 'Resume',
  'IDLE.LOGOUT': 'Logout',
  'IDLE.NOT_CHECKED': 'The password could not be checked',
};

export const translate = withTexts(idleTexts);

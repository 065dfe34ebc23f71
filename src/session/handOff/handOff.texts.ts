/*
 * Holds the English texts of the hand-off and a translate function bound to them. Their type is
 * merged into the shared Texts interface, so a key added here becomes known there without a second
 * list.
 */
import { withTexts } from '@/platform/texts';

type HandOffTexts = typeof handOffTexts;
declare module '@/platform/texts' {
  interface Texts extends HandOffTexts {}
}

/**
 * The {{name}} is filled by mayBecome with the name of whoever was here last.
 */
export const handOffTexts = {
  'LOGIN.SSO.LINK_ENDED':
    'This link no longer works. Sign in here, or open the page that led you to it once more.',
  'LOGIN.SSO.OTHER_ACCOUNT': 'Continue in another account?',
  'LOGIN.SSO.OTHER_ACCOUNT_TEXT':
    'This link signs you out here and leads into another account. Whatever you enter there belongs to that account. Continue only if you expected this.',
  'LOGIN.SSO.ANOTHER_THAN_LAST':
    'This link signs you in, but not as {{name}}, who was here last. Whatever you enter there belongs to the other account. Continue only if you expected this.',
  'LOGIN.SSO.SWITCH': 'Use the other account',
  'LOGIN.SSO.STAY': 'Stay signed in',
  'LOGIN.SSO.SIGN_IN': 'Sign in myself',
};

export const translate = withTexts(handOffTexts);

/*
 * Holds the English texts for choosing an environment, the one-time code, the forgotten password
 * and the wait for single sign-on, and adds their keys to the app's type of texts. Forms take
 * their translate function from here, so that importing it loads these texts along with it.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a new entry there is a known key at once, and a removed one
 * fails type checking wherever it is still used.
 */
type OtherFormTexts = typeof otherFormTexts;
/**
 * Since this is a module, the declaration merges into the existing one instead of replacing it.
 */
declare module '@/platform/texts' {
  interface Texts extends OtherFormTexts {}
}

/** Few people see these forms, and only after the first one. */
export const otherFormTexts = {
  'LOGIN.BACK': 'Back',
  'LOGIN.SSO.WAITING': 'Logging in...',
  'LOGIN.ENVIRONMENT.TITLE': 'Environment',
  'LOGIN.ENVIRONMENT.CUSTOM': 'Custom endpoint',
  'LOGIN.ENVIRONMENT.SET_CUSTOM': 'Set a custom endpoint',
  'LOGIN.ENVIRONMENT.ENDPOINT': 'Endpoint',
  'LOGIN.ENVIRONMENT.SAVE': 'Save',
  'LOGIN.ENVIRONMENT.INVALID': 'Enter a complete address, such as https://cell.example.com',
  'LOGIN.ENVIRONMENT.VERSION': 'Version {{version}}',
  'LOGIN.2FA.HINT': 'Your authenticator application shows it, a new one every 30 seconds.',
  'LOGIN.2FA.CODE': 'One-time code',
  'LOGIN.2FA.WHERE': 'Where do I find my code?',
  'LOGIN.2FA.MODAL.FIND_CODE_POPUP.TITLE': 'Where to find your code',
  'LOGIN.2FA.MODAL.FIND_CODE_POPUP.DESCRIPTION':
    'Open the authenticator application on your phone, the one that you set up for this account, and look for Tarvex. Without that phone, ask the owner of your account to reset the second step.',
  'LOGIN.2FA.MODAL.FIND_CODE_POPUP.OK_BTN': 'Got it',
  'LOGIN.2FA.MODAL.ERROR_EMPTY_CODE': 'Enter the code.',
  'FORGOT_PASSWORD.HINT': 'We send you a link to a page where you can set one.',
  'FORGOT_PASSWORD.SUBMIT': 'Send the link',
  'FORGOT_PASSWORD.SENDING_EMAIL': 'Sending the link',
  'FORGOT_PASSWORD.SAML':
    'Your company signs you in, so there is no password to reset here. Use single sign-on.',
  'FORGOT_PASSWORD.EMAIL_SENT_POPUP.TITLE': 'Check your e-mail',
  MAIL_SENT_TO_RESET_PASSWORD:
    'If there is an account for this address, a link to set a new password is on its way.',
};

/**
 * Callers also ask it for keys that are not in the object above, such as CANCEL and
 * SIGNUP.AUTHENTICATING.
 */
export const translate = withTexts(otherFormTexts);

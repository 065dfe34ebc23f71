/*
 * Registers the English texts of the sign-in screens and builds the translate function that reads
 * them. The object is the single source: its type is merged into the platform's Texts, so the
 * checked keys follow from its entries. Importing the module runs the registration, which is why
 * some forms import it for that effect alone and read the texts through a translate of another
 * module.
 */
import { withTexts } from '@/platform/texts';

type SessionTexts = typeof sessionTexts;
/**
 * The object is not const, so each value has the type string here: the keys are checked, the
 * wording is not.
 */
declare module '@/platform/texts' {
  interface Texts extends SessionTexts {}
}

export const sessionTexts = {
  SIGN_UP: 'Create an account',
  'LOGIN.TITLE': 'Sign in',
  'LOGIN.CLOSE': 'About {{productName}}',
  'LOGIN.EMAIL': 'E-mail',
  'LOGIN.PASSWORD': 'Password',
  'LOGIN.REMEMBER_ME': 'Stay signed in',
  'LOGIN.SUBMIT': 'Sign in',
  'LOGIN.NEW_HERE': 'New to {{productName}}?',
  'LOGIN.SSO.START': 'Use single sign-on',
  'LOGIN.SSO.REFUSED': 'The single sign-on did not succeed',
  'LOGIN.SSO.NOT_AVAILABLE': 'No single sign-on for this address',
  'LOGIN.SSO.ASK_ADMINISTRATOR': 'Sign in with your password, or ask your administrator.',
  'LOGIN.ENVIRONMENT.AT': 'Signs in at {{host}}',
  'LOGIN.2FA.TITLE': 'Enter your one-time code',
  'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_TITLE': 'This code is not valid',
  'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_MESSAGE': 'Wait for the next code and enter that one.',
  '2FA Required': 'This account needs a second step to sign in. Set it up to go on.',
  'FORGOT_PASSWORD.LINK': 'Forgot your password?',
  'FORGOT_PASSWORD.TITLE': 'Choose a new password',
  'LOGIN.AUTHENTICATION_EXPIRED': 'Your session has ended',
  'LOGIN.ENTER_CREDENTIALS_TRY_AGAIN': 'Sign in again to go on.',
  'LOGIN.SERVICE_UNAVAILABLE': 'The service is not available',
  'LOGIN.STATUS_PROBLEMS': 'We are working on it. Try again in a few minutes.',
  'LOGIN.CONNECTION_FAILED': 'No connection to the service',
  'LOGIN.CANT_CONNECT_TRY_AGAIN':
    'It did not answer as it should. Check your connection and try again.',
  'LOGIN.WRONG_CREDENTIALS': 'The e-mail address or the password is wrong.',
  'LOGIN.TEMPORARILY_LOCKED':
    'This account is locked for a while after too many wrong passwords. Try again later.',
  'LOGIN.OPS_CANT_CONNECT_SERVER': 'The service could not sign you in. Try again in a moment.',
  'LOGIN.OUTDATED_VERSION':
    'This version of the application is too old for your account. Update it first.',
  'LOGIN.BACKOFFICE.TITLE': 'This account is for back-office use',
  'LOGIN.BACKOFFICE.MESSAGE': 'Sign in with an account of your own.',
  'LOGIN.INVALID_EMAIL': 'Enter a complete e-mail address.',
  'LOGIN.INVALID_PASSWORD': 'Enter your password.',
  'SIGNUP.AUTHENTICATING': 'Signing in',
};

export const translate = withTexts(sessionTexts);

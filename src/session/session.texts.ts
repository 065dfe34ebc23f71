import { withTexts } from '@/platform/texts';

type SessionTexts = typeof sessionTexts;
declare module '@/platform/texts' {
  interface Texts extends SessionTexts {}
}

export const sessionTexts = {
  SIGN_UP: 'Create an account',
  'LOGIN.TITLE': 'Sign in',
  'LOGIN.CLOSE': 'About Tarvex Pro',
  'LOGIN.BACK': 'Back',
  'LOGIN.EMAIL': 'E-mail',
  'LOGIN.PASSWORD': 'Password',
  'LOGIN.REMEMBER_ME': 'Stay signed in',
  'LOGIN.SUBMIT': 'Sign in',
  'LOGIN.NEW_HERE': 'New to Tarvex Pro?',
  'LOGIN.SSO.START': 'Use single sign-on',
  'LOGIN.SSO.WAITING': 'Logging in...',
  'LOGIN.SSO.REFUSED': 'The single sign-on did not succeed',
  'LOGIN.SSO.LINK_ENDED':
    'The link is no longer good. Sign in here, or open the page that led you to it once more.',
  'LOGIN.SSO.OTHER_ACCOUNT': 'Go on in another account?',
  'LOGIN.SSO.OTHER_ACCOUNT_TEXT':
    'This link signs you out here and leads into another account. Whatever you enter there belongs to that account. Go on only if you expected it.',
  'LOGIN.SSO.SWITCH': 'Use the other account',
  'LOGIN.SSO.STAY': 'Stay signed in',
  'LOGIN.SSO.NOT_AVAILABLE': 'No single sign-on for this address',
  'LOGIN.SSO.ASK_ADMINISTRATOR': 'Sign in with your password, or ask your administrator.',
  'LOGIN.ENVIRONMENT.TITLE': 'Environment',
  'LOGIN.ENVIRONMENT.CUSTOM': 'Custom endpoint',
  'LOGIN.ENVIRONMENT.SET_CUSTOM': 'Set a custom endpoint',
  'LOGIN.ENVIRONMENT.ENDPOINT': 'Endpoint',
  'LOGIN.ENVIRONMENT.SAVE': 'Save',
  'LOGIN.ENVIRONMENT.INVALID': 'Enter a complete address, such as https://cell.example.com',
  'LOGIN.ENVIRONMENT.VERSION': 'Version {{version}}',
  'LOGIN.ENVIRONMENT.AT': 'Signs in at {{host}}',
  'LOGIN.2FA.TITLE': 'Enter your one-time code',
  'LOGIN.2FA.HINT': 'Your authenticator application shows it, a new one every 30 seconds.',
  'LOGIN.2FA.CODE': 'One-time code',
  'LOGIN.2FA.WHERE': 'Where do I find my code?',
  'LOGIN.2FA.MODAL.FIND_CODE_POPUP.TITLE': 'Where to find your code',
  'LOGIN.2FA.MODAL.FIND_CODE_POPUP.DESCRIPTION':
    'Open the authenticator application on your phone, the one that you set up for this account, and look for Tarvex. Without that phone, ask the owner of your account to reset the second step.',
  'LOGIN.2FA.MODAL.FIND_CODE_POPUP.OK_BTN': 'Got it',
  'LOGIN.2FA.MODAL.ERROR_EMPTY_CODE': 'Enter the code.',
  'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_TITLE': 'This code is not valid',
  'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_MESSAGE': 'Wait for the next code and enter that one.',
  '2FA Required': 'This account needs a second step to sign in. Set it up to go on.',
  'FORGOT_PASSWORD.LINK': 'Forgot your password?',
  'FORGOT_PASSWORD.TITLE': 'Choose a new password',
  'FORGOT_PASSWORD.HINT': 'We send you a link to a page where you can set one.',
  'FORGOT_PASSWORD.SUBMIT': 'Send the link',
  'FORGOT_PASSWORD.SENDING_EMAIL': 'Sending the link',
  'FORGOT_PASSWORD.SAML':
    'Your company signs you in, so there is no password to reset here. Use single sign-on.',
  'FORGOT_PASSWORD.EMAIL_SENT_POPUP.TITLE': 'Look into your mail',
  MAIL_SENT_TO_RESET_PASSWORD:
    'If there is an account for this address, a link to set a new password is on its way.',
  'LOGIN.AUTHENTICATION_EXPIRED': 'Your session has ended',
  'LOGIN.ENTER_CREDENTIALS_TRY_AGAIN': 'Sign in again to go on.',
  'LOGIN.SERVICE_UNAVAILABLE': 'The service is not available',
  'LOGIN.STATUS_PROBLEMS': 'We are working on it. Try again in a few minutes.',
  'LOGIN.CONNECTION_FAILED': 'No connection',
  'LOGIN.CANT_CONNECT_TRY_AGAIN':
    'The service did not answer. Check your connection and try again.',
  'LOGIN.WRONG_CREDENTIALS': 'The e-mail address or the password is wrong.',
  'LOGIN.TEMPORARILY_LOCKED':
    'This account is locked for a while after too many wrong passwords. Try again in 15 minutes.',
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

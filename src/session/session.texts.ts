type SessionTexts = typeof sessionTexts;
declare module '@/platform/texts' {
  interface Texts extends SessionTexts {}
}

export const sessionTexts = {
  'LOGIN.TITLE': 'Sign in',
  'LOGIN.EMAIL': 'E-mail',
  'LOGIN.PASSWORD': 'Password',
  'LOGIN.REMEMBER_ME': 'Stay signed in on this device',
  'LOGIN.SUBMIT': 'Sign in',
  'LOGIN.2FA.TITLE': 'Enter your one-time code',
  'LOGIN.2FA.HINT': 'Your authenticator application shows it, a new one every 30 seconds.',
  'LOGIN.2FA.CODE': 'One-time code',
  'LOGIN.2FA.BACK': 'Back',
  'LOGIN.2FA.MODAL.ERROR_EMPTY_CODE': 'Enter the code.',
  'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_TITLE': 'This code is not valid',
  'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_MESSAGE': 'Wait for the next code and enter that one.',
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

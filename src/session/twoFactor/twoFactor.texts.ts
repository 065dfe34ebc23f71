import { withTexts } from '@/platform/texts';

type TwoFactorTexts = typeof twoFactorTexts;
declare module '@/platform/texts' {
  interface Texts extends TwoFactorTexts {}
}

export const twoFactorTexts = {
  TWO_FACTOR_REQUIRED: 'Your account needs a second step',
  ACCOUNT_2FA_FORCED_NOTIFY:
    'Your company asks for a one-time code beside the password. It takes a minute and a phone with an authenticator application.',
  SETUP_IT_NOW: 'Set it up now',
  'TWO_FACTOR.SCAN': 'Scan this picture with your authenticator application',
  'TWO_FACTOR.PICTURE': 'QR code with the secret of your account',
  'TWO_FACTOR.BY_HAND': 'Or enter this key there',
  'TWO_FACTOR.OPEN': 'Open it on this phone',
  'TWO_FACTOR.CODE': 'The code that it shows',
  'TWO_FACTOR.NO_CODE': 'Enter the six digits that the application shows',
  'TWO_FACTOR.DONE': 'Sign in',
  'TWO_FACTOR.REFUSED': 'The code was not accepted',
};

export const translate = withTexts(twoFactorTexts);

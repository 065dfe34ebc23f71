import '../forms.texts';
import type { TextKey } from '@/platform/texts';
import { passwordValidationHandler } from '@/requests/account/passwordValidationHandler';

export interface PasswordRule {
  key: TextKey;
  valid: boolean;
  /** The service is being asked. */
  checking?: boolean;
  /** Nobody knows yet: the service is asked once all other rules are kept. */
  isOpen?: boolean;
}

/** What this device can tell about a new password; nothing holds for an empty one. */
export function passwordRules(password: string, email = ''): PasswordRule[] {
  const { length } = password;
  const hasEmail = email !== '' && password.toLowerCase().includes(email.toLowerCase());
  const hasProduct = password.toUpperCase().includes('TARVEX');
  return [
    { key: 'PASSWORD_CHECKER.NO_PRODUCT_IN_PASSWORD', valid: length > 0 && !hasProduct },
    { key: 'PASSWORD_CHECKER.MIN_8_CHARS', valid: length >= 8 },
    { key: 'PASSWORD_CHECKER.PASSWORD_NO_EMAIL', valid: length > 0 && !hasEmail },
    { key: 'PASSWORD_CHECKER.MAX_64_CHARS', valid: length > 0 && length <= 64 },
  ];
}

/** All rules in one answer: resolves with true or rejects with false, as asynchronous checks of forms do. */
export async function strongPasswordAsyncChecker(password: string, email?: string): Promise<true> {
  const keepsRules = passwordRules(password, email).every(({ valid }) => valid);
  return (keepsRules && (await isUncommon(password))) || Promise.reject(false);
}

/** A password passes when the service can't be asked: nobody is kept from choosing one by that. */
export async function isUncommon(password: string): Promise<boolean> {
  try {
    return !(await passwordValidationHandler.checkPasswordCompromised(password)).compromised;
  } catch {
    return true;
  }
}

import { classNames } from '@/kit/htmlEnhancer';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import type { PasswordRule } from './passwordRules';
import './PasswordChecker.css';

export interface PasswordCheckerProps {
  rules: PasswordRule[];
  /** Something was typed, so that a rule can be broken. */
  hasPassword: boolean;
  /** Rules that are met are drawn paler. */
  isLightVersion?: boolean | undefined;
}

/** The rules of a new password, ticked off while it is typed. */
export function PasswordChecker({
  rules,
  hasPassword,
  isLightVersion = false,
}: PasswordCheckerProps) {
  return (
    <ul className={classNames('tvx-password-rules', isLightVersion && 'tvx-password-rules--light')}>
      {rules.map(({ key, valid, checking, isOpen }) => {
        const isBroken = hasPassword && !valid && !checking && !isOpen;
        return (
          <li key={key} className={valid ? 'tvx-psw-ok' : isBroken ? 'tvx-psw-broken' : undefined}>
            {checking ? (
              <Spinner Component="span" width={14} />
            ) : (
              <SvgIcon iconName={valid ? 'tick' : isBroken ? 'close' : 'minus'} size={1} />
            )}
            {translate(key, { productName: 'Tarvex' })}
          </li>
        );
      })}
    </ul>
  );
}

import { useState } from 'react';
import { Input, type InputProps } from '../Input';
import { translate } from '../kit.texts';
import { SvgIcon } from '../SvgIcon';
import { usePress } from '../usePress';
import './PasswordInput.css';

interface PasswordInputProps extends InputProps {
  /** There is a stored one, which is never shown: left empty, it stays as it is. */
  isStored?: boolean | undefined;
}

/** Stands for a secret that is stored. */
export const MASK = '••••••••';

/**
 * A password or another secret; it can be read only while the eye is held. Browsers store what they take for a
 * password in the place of the one that people sign in with, also where `autoComplete` is "off": only a new
 * password of their own says that it is one.
 */
export function PasswordInput({ isStored = false, placeholder, ...props }: PasswordInputProps) {
  const [isShown, setShown] = useState(false);
  const press = usePress({ onPress: () => setShown(true), onRelease: () => setShown(false) });
  return (
    <span className="tvx-password">
      <Input
        autoComplete="one-time-code"
        {...props}
        type={isShown ? 'text' : 'password'}
        placeholder={isStored ? MASK : placeholder}
      />
      <button
        type="button"
        className="tvx-show-password"
        aria-label={translate('KIT.HOLD_TO_SHOW')}
        disabled={props.disabled}
        {...press}
      >
        <SvgIcon iconName="visible" size={2} />
      </button>
    </span>
  );
}

import type { KeyboardEvent } from 'react';
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { classNames } from '@/kit/htmlEnhancer';
import { Input } from '@/kit/Input';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { type FieldRules, fieldProblem } from './fieldProblem';
import { PasswordStrength } from './PasswordStrength';
import './TvxField.css';

interface TvxFieldProps extends FieldRules {
  value: string;
  onChange: (value: string) => void;
  fieldLabel: string;
  fieldName?: string | undefined;
  placeholder?: string | undefined;
  fieldRequired?: boolean | undefined;
  fieldDisabled?: boolean | undefined;
  isReadOnly?: boolean | undefined;
  icon?: IconName | undefined;
  displayIcon?: boolean | undefined;
  tabIndex?: number | undefined;
  /** A password can be read while its eye is held. */
  displayPwdEye?: boolean | undefined;
  displayPwdStrength?: boolean | undefined;
  /** Texts that make a password weak, such as the name of its owner. */
  weakPasswordStrings?: readonly string[] | undefined;
  /** Stands for a stored secret: left empty, that stays as it is. */
  obfuscatedPlaceholderValue?: string | undefined;
  closeKeyboardOnEnter?: boolean | undefined;
  onFieldFocus?: (() => void) | undefined;
  onFieldBlur?: (() => void) | undefined;
  /** Label and placeholder step back while somebody types. */
  onFieldFocusHidePlaceholder?: boolean | undefined;
  autoFocus?: boolean | undefined;
}

/** The text field of classic popups: a `Field` with the usual rules for texts. */
export function TvxField({
  value,
  onChange,
  fieldLabel,
  fieldName = 'fieldName',
  fieldRequired = false,
  fieldDisabled,
  isReadOnly,
  icon,
  displayIcon = false,
  tabIndex,
  displayPwdEye = false,
  displayPwdStrength = false,
  weakPasswordStrings,
  obfuscatedPlaceholderValue: mask,
  closeKeyboardOnEnter = false,
  onFieldFocus,
  onFieldBlur,
  onFieldFocusHidePlaceholder = false,
  placeholder,
  autoFocus,
  ...rules
}: TvxFieldProps) {
  const { fieldType = 'text', fieldMaxLength = 255 } = rules;
  const attributes = {
    name: fieldName,
    placeholder: mask || placeholder,
    autoFocus,
    tabIndex,
    readOnly: isReadOnly,
    maxLength: fieldMaxLength,
    onFocus: onFieldFocus,
    onBlur: onFieldBlur,
    onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) => {
      if (closeKeyboardOnEnter && key === 'Enter') currentTarget.blur();
    },
  };
  const isPassword = fieldType === 'password';
  // Where its strength is told, people choose one of their own.
  const secretKind = displayPwdStrength ? 'new-password' : 'one-time-code';
  return (
    <Field
      label={fieldLabel}
      hint={displayPwdStrength && <PasswordStrength password={value} weak={weakPasswordStrings} />}
      required={fieldRequired && !mask}
      disabled={fieldDisabled}
      problem={fieldProblem(value, rules)}
      value={value}
      onChange={onChange}
      className={onFieldFocusHidePlaceholder ? 'tvx-field--hides-words' : undefined}
    >
      {(control) => (
        <div className={classNames('tvx-field-input', mask && 'tvx-field-input--masked')}>
          {displayIcon && icon && <SvgIcon iconName={icon} />}
          {isPassword && displayPwdEye ? (
            <PasswordInput {...control} {...attributes} autoComplete={secretKind} />
          ) : (
            <Input
              {...control}
              {...attributes}
              type={fieldType}
              autoComplete={isPassword ? secretKind : undefined}
            />
          )}
        </div>
      )}
    </Field>
  );
}

/** Its label stands still already. */
export { TvxField as TvxFieldNoAnimation };

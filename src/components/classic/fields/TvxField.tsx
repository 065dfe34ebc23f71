import type { KeyboardEvent } from 'react';
import { Field } from '@/kit/form/Field';
import { MASK, PasswordInput } from '@/kit/form/PasswordInput';
import { Input } from '@/kit/Input';
import { type FieldRules, fieldProblem } from './fieldProblem';
import { PasswordStrength } from './PasswordStrength';

interface TvxFieldProps extends FieldRules {
  value: string;
  onChange: (value: string) => void;
  fieldLabel: string;
  fieldName?: string | undefined;
  placeholder?: string | undefined;
  fieldRequired?: boolean | undefined;
  fieldDisabled?: boolean | undefined;
  isReadOnly?: boolean | undefined;
  displayPwdEye?: boolean | undefined;
  displayPwdStrength?: boolean | undefined;
  /** Texts that make a password weak, such as the name of its owner. */
  weakPasswordStrings?: readonly string[] | undefined;
  /** A stored secret stands behind the field: left empty, it stays as it is. */
  hasStoredValue?: boolean | undefined;
  closeKeyboardOnEnter?: boolean | undefined;
  onFieldFocus?: (() => void) | undefined;
  onFieldBlur?: (() => void) | undefined;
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
  displayPwdEye = false,
  displayPwdStrength = false,
  weakPasswordStrings,
  hasStoredValue = false,
  closeKeyboardOnEnter = false,
  onFieldFocus,
  onFieldBlur,
  placeholder,
  autoFocus,
  ...rules
}: TvxFieldProps) {
  const { fieldType = 'text', fieldMaxLength = 255 } = rules;
  const attributes = {
    name: fieldName,
    placeholder: hasStoredValue ? MASK : placeholder,
    autoFocus,
    readOnly: isReadOnly,
    maxLength: fieldMaxLength,
    onFocus: onFieldFocus,
    onBlur: onFieldBlur,
    onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) => {
      if (closeKeyboardOnEnter && key === 'Enter') currentTarget.blur();
    },
  };
  const isSecret = fieldType === 'password' && (displayPwdEye || hasStoredValue);
  return (
    <Field
      label={fieldLabel}
      hint={displayPwdStrength && <PasswordStrength password={value} weak={weakPasswordStrings} />}
      required={fieldRequired && !hasStoredValue}
      disabled={fieldDisabled}
      problem={fieldProblem(value, rules)}
      value={value}
      onChange={onChange}
    >
      {(control) =>
        isSecret ? (
          <PasswordInput {...control} {...attributes} />
        ) : (
          <Input {...control} {...attributes} type={fieldType} />
        )
      }
    </Field>
  );
}

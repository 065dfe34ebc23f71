/*
 * Shows the fields for the user name and password of a device, and keeps the rules that the forms
 * around them share: the values to start with, when a login is complete, and how it is trimmed
 * before it is sent. The values stay with the form of the owner, which hands in its field
 * function. The owner also asks isComplete and toSent itself, as nothing here submits.
 */
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { TickField } from '@/kit/form/TickField';
import type { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate } from '../scripts.texts';

/**
 * The type of the form is taken from this object, so a new entry here becomes a part of
 * Credentials, too. Keeping the login is off until somebody ticks it.
 */
export const emptyCredentials = { username: '', password: '', store: false };

type Credentials = typeof emptyCredentials;

/**
 * A user name of blanks does not count, since toSent would trim it to nothing.
 */
export const isComplete = ({ username, password }: Credentials): boolean =>
  username.trim() !== '' && password !== '';

/** As the device gets them: only a password may begin or end with a blank. */
export const toSent = <Login extends Pick<Credentials, 'username'>>(login: Login): Login => ({
  ...login,
  username: login.username.trim(),
});

interface ScriptCredentialsFieldsProps {
  /** Of a form that its owner keeps. */
  field: ReturnType<typeof useFormValues<Credentials>>['field'];
  /**
   * Without the tick box, store stays as the owner's form has it.
   */
  showStoreCredentialsCheckbox?: boolean;
}

/** Who signs in to the device. What is missing is said at once. */
export function ScriptCredentialsFields({
  field,
  showStoreCredentialsCheckbox = false,
}: ScriptCredentialsFieldsProps) {
  const missing = (text: string) => (text.trim() ? undefined : translate('KIT.REQUIRED'));
  // Kept in a variable because the value is read for the refusal and the whole binding is then
  // spread into the field.
  const username = field('username');
  const password = field('password');
  return (
    <>
      <Field
        label={translate('CUSTOM_DRIVERS.SCRIPT_SETUP.CREDENTIALS_SECTION.USERNAME')}
        required
        refusal={missing(username.value)}
        {...username}
      >
        {(control) => (
          <Input data-testid="device-username" autoFocus autoComplete="off" {...control} />
        )}
      </Field>
      <Field
        label={translate('CUSTOM_DRIVERS.SCRIPT_SETUP.CREDENTIALS_SECTION.PASSWORD')}
        required
        refusal={missing(password.value)}
        {...password}
      >
        {(control) => <PasswordInput data-testid="device-password" {...control} />}
      </Field>
      {showStoreCredentialsCheckbox && (
        <TickField
          data-testid="store-credentials"
          label={translate('STORE_CREDENTIALS')}
          hint={translate('STORE_CREDENTIALS_DESCRIPTION')}
          {...field('store')}
        />
      )}
    </>
  );
}

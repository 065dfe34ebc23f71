/*
 * Lays out the two fields for unlocking, both required, and passes the handlers on to the form
 * around them. The typed values belong to the caller, so they outlive this component: the popup
 * swaps it for a spinner during a check and gets the same text back afterwards.
 */
import { useState } from 'react';
import type { Credentials } from '@/domain/devices/unlockDevice';
import { Field } from '@/kit/form/Field';
import { Form, type FormProps } from '@/kit/form/Form';
import { PasswordInput } from '@/kit/form/PasswordInput';
import type { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate } from './access.texts';

type CredentialsFormProps = Pick<FormProps, 'onSubmit' | 'onSaved' | 'onCancel'> &
  Pick<ReturnType<typeof useFormValues<Credentials>>, 'values' | 'field'> & {
    /** Why the password that was sent before did not fit. */
    refusal: string | undefined;
  };

/** A user of a device and its password. */
export function CredentialsForm({ values, field, refusal, ...form }: CredentialsFormProps) {
  // Fixed on the first render, so typing the first letter of a name does not move the autofocus.
  // An empty name puts the focus on the user field, a known one such as "admin" on the password.
  const [isUserKnown] = useState(Boolean(values.username));
  return (
    <Form {...form} submitText={translate('DEVICE.UNLOCK.UNLOCK')} failed="DEVICE.UNLOCK.NOT_SENT">
      <div className="tvx-unlock__fields">
        <Field label={translate('DEVICE.UNLOCK.USER_NAME')} required {...field('username')}>
          {(control) => <Input {...control} autoComplete="off" autoFocus={!isUserKnown} />}
        </Field>
        <Field
          label={translate('DEVICE.UNLOCK.PASSWORD')}
          required
          refusal={refusal}
          {...field('password')}
        >
          {(control) => <PasswordInput {...control} autoFocus={isUserKnown} />}
        </Field>
      </div>
    </Form>
  );
}

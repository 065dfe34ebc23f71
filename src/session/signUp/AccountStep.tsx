/*
 * Draws the step of the sign-up that asks for the e-mail address, password, country and consent to
 * the agreements. It keeps no state of its own: values and password come from the caller, and
 * changes go back through the field function and the password's own props. Submitting sends
 * nothing from here; the form's empty submit leads on to onContinue.
 */
import { CountrySelect } from '@/components/choosers/CountrySelect';
import { InsertPassword } from '@/components/passwords/InsertPassword';
import type { useNewPassword } from '@/components/passwords/useNewPassword';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { TickField } from '@/kit/form/TickField';
import type { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { AgreementLabel } from './AgreementLabel';
import type { AccountForm } from './createAccount';
import { translate } from './signUp.texts';

interface AccountStepProps
  extends Pick<ReturnType<typeof useFormValues<AccountForm>>, 'values' | 'field'> {
  /**
   * The whole result of the hook, since its validity decides whether the form is ready and the
   * rest is spread into the password fields.
   */
  password: ReturnType<typeof useNewPassword>;
  /** The service has refused it. */
  takenEmail: string | undefined;
  onContinue: () => void;
}

export function AccountStep({ values, field, password, takenEmail, onContinue }: AccountStepProps) {
  // The refusal shows while the typed address equals takenEmail exactly, so it goes with the first
  // edit and comes back if the same address is typed again.
  const { email, country, acceptsTerms, acceptsPolicy } = values;
  const missing = translate('SIGNUP.ACCEPT_MISSING');
  return (
    <Form
      submitText={translate('SIGNUP.CONTINUE')}
      isReady={password.isValid}
      failed="SIGNUP.NOT_CREATED"
      onSubmit={async () => {}}
      onSaved={onContinue}
    >
      <Field
        label={translate('SIGNUP.EMAIL')}
        problem={isMailAddress(email.trim()) ? undefined : translate('SIGNUP.EMAIL_WRONG')}
        refusal={email === takenEmail ? translate('SIGNUP.EMAIL_TAKEN') : undefined}
        {...field('email')}
      >
        {(control) => <Input {...control} type="email" autoComplete="username" autoFocus />}
      </Field>
      <InsertPassword {...password} />
      <Field
        label={translate('SIGNUP.COUNTRY')}
        problem={country ? undefined : translate('SIGNUP.COUNTRY_MISSING')}
        value={country}
        onChange={(chosen) => {
          // The country compared below is still the one of this render, so it is the previous
          // choice even after this call.
          field('country').onChange(chosen);
          // Another region has agreements of its own, which nobody has accepted yet.
          if (!country || country.region === chosen?.region) return;
          // Moving between countries of one region keeps both ticks, and so does the first choice,
          // when there was no country before. Going from one region to another clears both, so
          // that consent is given again for the agreements now linked.
          field('acceptsTerms').onChange(false);
          field('acceptsPolicy').onChange(false);
        }}
      >
        {(control) => <CountrySelect {...control} />}
      </Field>
      <TickField
        label={<AgreementLabel type="TC" country={country} />}
        problem={acceptsTerms ? undefined : missing}
        {...field('acceptsTerms')}
      />
      <TickField
        label={<AgreementLabel type="PP" country={country} />}
        problem={acceptsPolicy ? undefined : missing}
        {...field('acceptsPolicy')}
      />
    </Form>
  );
}

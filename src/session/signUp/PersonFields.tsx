/*
 * Draws the fields of the person form from values and handlers that the caller owns, so it keeps
 * no state itself. What was chosen or ticked decides which other fields appear and which of them
 * report a problem. Hiding a field does not clear its value; toSignupData later leaves out what
 * does not fit the choice.
 */
import { Field } from '@/kit/form/Field';
import { TickField } from '@/kit/form/TickField';
import type { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { Select } from '@/kit/select/Select';
import { examplesOf, type LookedAfter, lookedAfterOptions } from './lookedAfter';
import type { PersonForm } from './personForm';
import { translate } from './signUp.texts';

/** Who joins, and whose networks they look after. */
export function PersonFields({
  values,
  field,
  autoFocus = false,
}: Pick<ReturnType<typeof useFormValues<PersonForm>>, 'values' | 'field'> & {
  /**
   * Only the first name receives it, so that a single field asks for the focus.
   */
  autoFocus?: boolean;
}) {
  // These three steer the rest. A phone number of blanks counts as missing once a specialist is
  // wanted, though the field is optional otherwise. OTHER adds the question for the industry, and
  // PERSONAL_USE takes the company away.
  const { lookedAfter, wantsSpecialist, phoneNumber } = values;
  // Taken apart because the select deals in plain strings, while the form wants a LookedAfter; the
  // casts hold as long as the options offer no other values.
  const choice = field('lookedAfter');
  return (
    <>
      <div className="tvx-sign-up__names">
        <Field label={translate('SIGNUP.FIRST_NAME')} required {...field('firstName')}>
          {(control) => <Input {...control} autoComplete="given-name" autoFocus={autoFocus} />}
        </Field>
        <Field label={translate('SIGNUP.LAST_NAME')} required {...field('lastName')}>
          {(control) => <Input {...control} autoComplete="family-name" />}
        </Field>
      </div>
      <Field
        label={translate('SIGNUP.PHONE')}
        problem={
          wantsSpecialist && !phoneNumber.trim() ? translate('SIGNUP.PHONE_MISSING') : undefined
        }
        {...field('phoneNumber')}
      >
        {(control) => <Input {...control} type="tel" autoComplete="tel" />}
      </Field>
      <Field
        label={translate('SIGNUP.GO_TO_MARKET_POPUP_TITLE')}
        required
        problem={lookedAfter ? undefined : translate('SIGNUP.CHOOSE_ONE')}
        hint={examplesOf(lookedAfter)}
        value={choice.value as string}
        onChange={(value) => choice.onChange(value as LookedAfter)}
      >
        {(control) => (
          <Select
            {...control}
            groups={lookedAfterOptions()}
            defaultOption={{ value: '', title: translate('SIGNUP.CHOOSE') }}
          />
        )}
      </Field>
      {lookedAfter === 'OTHER' && (
        <Field label={translate('SIGNUP.INDUSTRY_OTHER')} required {...field('industryOther')}>
          {(control) => <Input {...control} />}
        </Field>
      )}
      {lookedAfter !== 'PERSONAL_USE' && (
        <Field label={translate('SIGNUP.COMPANY')} {...field('company')}>
          {(control) => <Input {...control} autoComplete="organization" />}
        </Field>
      )}
      <TickField label={translate('SIGNUP.SPECIALIST')} {...field('wantsSpecialist')} />
    </>
  );
}

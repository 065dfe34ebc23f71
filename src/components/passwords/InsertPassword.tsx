import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { translate } from '../forms.texts';
import { PasswordChecker } from './PasswordChecker';
import type { useNewPassword } from './useNewPassword';

/**
 * The two fields of a new password, for inside a form.
 *
 *   const password = useNewPassword(email);
 *   <Form isReady={password.isValid} …><InsertPassword {...password} /></Form>
 */
export function InsertPassword(props: ReturnType<typeof useNewPassword>) {
  const { password, setPassword, repeated, setRepeated, rules, isStrong } = props;
  const wrongRepeat = repeated ? 'PASSWORD_CHECKER.DIFFERENT' : 'KIT.REQUIRED';
  return (
    <>
      <Field
        label={translate('PASSWORD_CHECKER.PASSWORD')}
        hint={<PasswordChecker rules={rules} hasPassword={password !== ''} />}
        // The list tells which rule it is.
        data-wrong={isStrong ? undefined : true}
        value={password}
        onChange={setPassword}
      >
        {(control) => <PasswordInput name="password" {...control} />}
      </Field>
      <Field
        label={translate('PASSWORD_CHECKER.REPEAT')}
        problem={repeated === password ? undefined : translate(wrongRepeat)}
        value={repeated}
        onChange={setRepeated}
      >
        {(control) => <PasswordInput name="password2" {...control} />}
      </Field>
    </>
  );
}

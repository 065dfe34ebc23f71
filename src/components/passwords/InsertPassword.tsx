/*
 * Draws the fields for a new password and its repetition, both controlled by the state that
 * `useNewPassword` returns. The first shows the rules as its hint; the second compares itself with
 * the first.
 */
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { translate } from '../forms.texts';
import { PasswordChecker, type PasswordCheckerProps } from './PasswordChecker';
import type { useNewPassword } from './useNewPassword';

/**
 * Built from the hook's return type, so that its whole result can be spread into the component and
 * the two can't drift apart.
 */
type InsertPasswordProps = ReturnType<typeof useNewPassword> &
  Pick<PasswordCheckerProps, 'isLightVersion'>;

/**
 * The two fields of a new password, for inside a form.
 *
 *   const password = useNewPassword(email);
 *   <Form isReady={password.isValid} …><InsertPassword {...password} /></Form>
 */
export function InsertPassword({ isLightVersion, ...props }: InsertPasswordProps) {
  const { password, setPassword, repeated, setRepeated, rules, isStrong } = props;
  // Shown only while the two fields differ: an empty repetition is asked for, a filled one is
  // called different. When both are empty they are equal, and the second field shows no problem.
  const wrongRepeat = repeated ? 'PASSWORD_CHECKER.DIFFERENT' : 'KIT.REQUIRED';
  return (
    <>
      <Field
        label={translate('PASSWORD_CHECKER.PASSWORD')}
        hint={<PasswordChecker {...{ rules, isLightVersion }} hasPassword={password !== ''} />}
        // The list tells which rule it is.
        data-wrong={isStrong ? undefined : true}
        value={password}
        onChange={setPassword}
      >
        {(control) => <PasswordInput name="password" autoComplete="new-password" {...control} />}
      </Field>
      <Field
        label={translate('PASSWORD_CHECKER.REPEAT')}
        problem={repeated === password ? undefined : translate(wrongRepeat)}
        value={repeated}
        onChange={setRepeated}
      >
        {(control) => <PasswordInput name="password2" autoComplete="new-password" {...control} />}
      </Field>
    </>
  );
}

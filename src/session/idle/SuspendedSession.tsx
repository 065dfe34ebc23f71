/*
 * Asks for the password in a popup and tells its opener the outcome: resumed once check succeeds,
 * left once the person cancels and maySignOut agrees. A count of wrong tries links the form to the
 * field: a 401 raises it, which shows the refusal and brings the focus back.
 */
import { useEffect, useRef, useState } from 'react';
import { isFailure } from '@/api/failure';
import { maySignOut } from '@/components/useUnsavedWork';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { Input } from '@/kit/Input';
import { focusWhenFree } from '@/kit/layers/focusWhenFree';
import type { OpenedProps } from '@/kit/layers/layerList';
import { PopupFrame } from '@/kit/layers/PopupFrame';
import { translate } from './idle.texts';

interface SuspendedSessionProps extends OpenedProps {
  check: (password: string) => Promise<unknown>;
  /**
   * Closing without an answer settles nothing: askForPassword then opens the question again while
   * the session lasts.
   */
  onCloseClick(answer?: 'resumed' | 'left'): void;
}

/** Stands over everything until the password is right, or the person leaves. */
export function SuspendedSession({ show, check, onCloseClick }: SuspendedSessionProps) {
  const [password, setPassword] = useState('');
  // A count rather than a flag, so that a second wrong password changes it too and the focus
  // effect runs again.
  const [wrongTries, setWrongTries] = useState(0);
  const field = useRef<HTMLInputElement>(null);
  // The next one takes its place.
  useEffect(
    () => (wrongTries > 0 && field.current ? focusWhenFree(field.current) : undefined),
    [wrongTries],
  );
  return (
    <PopupFrame
      show={show}
      onHide={() => {}}
      title={translate('IDLE.TITLE')}
      subTitle={translate('IDLE.SUBTITLE')}
      cardClassName="tvx-popup--typed tvx-inactivity-password-popup"
      buttons={[]}
    >
      <Form
        submitText={translate('IDLE.RESUME')}
        cancelText={translate('IDLE.LOGOUT')}
        failed="IDLE.NOT_CHECKED"
        explains={(error) => {
          const isWrong = isFailure(error, 401);
          // Another failure says nothing about the password, so after two wrong tries it takes the
          // count from 2 to 0.
          setWrongTries(isWrong ? wrongTries + 1 : 0);
          return isWrong;
        }}
        onSubmit={() => check(password)}
        onSaved={() => onCloseClick('resumed')}
        onCancel={async () => {
          if (await maySignOut()) onCloseClick('left');
        }}
      >
        <Field
          label={translate('IDLE.PASSWORD')}
          problem={password ? undefined : translate('IDLE.EMPTY')}
          refusal={wrongTries > 0 ? translate('IDLE.WRONG') : undefined}
          value={password}
          onChange={(typed) => {
            setPassword(typed);
            // Changing the text keeps the refusal; emptying the field replaces it with the hint
            // that a password is needed.
            if (!typed) setWrongTries(0);
          }}
        >
          {(control) => <Input {...control} ref={field} type="password" autoComplete="off" />}
        </Field>
      </Form>
    </PopupFrame>
  );
}

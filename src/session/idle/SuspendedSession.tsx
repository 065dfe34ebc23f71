import { useState } from 'react';
import { isFailure } from '@/api/failure';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { PopupFrame } from '@/kit/layers/PopupFrame';
import { translate } from './idle.texts';

interface SuspendedSessionProps extends OpenedProps {
  check: (password: string) => Promise<unknown>;
  onCloseClick(answer?: 'resumed' | 'left'): void;
}

/** Stands over everything until the password is right, or the person leaves. */
export function SuspendedSession({ show, check, onCloseClick }: SuspendedSessionProps) {
  const [password, setPassword] = useState('');
  const [isWrong, setWrong] = useState(false);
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
          setWrong(isFailure(error, 401));
          return isFailure(error, 401);
        }}
        onSubmit={() => check(password)}
        onSaved={() => onCloseClick('resumed')}
        onCancel={() => onCloseClick('left')}
      >
        <Field
          label={translate('IDLE.PASSWORD')}
          problem={password ? undefined : translate('IDLE.EMPTY')}
          refusal={isWrong ? translate('IDLE.WRONG') : undefined}
          value={password}
          onChange={(typed) => {
            setPassword(typed);
            if (!typed) setWrong(false);
          }}
        >
          {(control) => <Input {...control} type="password" autoComplete="off" />}
        </Field>
      </Form>
    </PopupFrame>
  );
}

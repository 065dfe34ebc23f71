/*
 * Takes a user and a password, sends them and follows the device until there is an outcome. The
 * popup has two faces: the form, and a waiting view that can be left while the check goes on.
 * Submitting calls send, and onSaved then starts the check, which reports once through tell. A
 * refusal brings the form back with the typed values, as long as the popup is still open.
 */
import { useRef, useState } from 'react';
import { tellRefusal } from '@/api/write';
import { Button } from '@/kit/Button';
import { CircleSvgIcon } from '@/kit/cards/TintedIcon';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { PopupFrame } from '@/kit/layers/PopupFrame';
import { Spinner } from '@/kit/Spinner';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './access.texts';
import { CredentialsForm } from './CredentialsForm';
import { purposeWords } from './purposes';
import { followUnlock, send } from './unlocking';
import './UnlockPopup.css';

interface UnlockPopupProps extends OpenedProps {
  deviceId: number;
  purpose: string;
}

/** Asks for a user and a password, then waits while the device tries them. */
export function UnlockPopup({ show, onCloseClick, deviceId, purpose }: UnlockPopupProps) {
  // The user of an earlier attempt is offered again. If the device or its key is unknown the name
  // is an empty string, so the field starts with text and not with undefined.
  const { name, username } = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    return {
      name: device?.enriched_name,
      username: device?.hasAuthenticationFor(purpose)?.username ?? '',
    };
  });
  // Kept here and not in the form, because the form is taken away during a check and would lose
  // them.
  const { values, field } = useFormValues({ username, password: '' });
  const [isChecking, setChecking] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  // A ref and not state: tell is handed over when the check starts and would go on seeing the
  // state of that render, while the ref shows whether somebody left in the meantime.
  const isLeft = useRef(false);

  // The mark is set before the popup closes, so an outcome that comes later is told elsewhere than
  // in the form.
  function close() {
    isLeft.current = true;
    onCloseClick();
  }
  // No problem means unlocked, which is announced whether or not somebody still waits. A problem
  // after leaving goes to a message that names the device, since the form that could show it is
  // gone. Otherwise it lands beside the password.
  function tell(problem: string | undefined) {
    if (!problem) {
      inject('globalLoaderService').showSuccess(
        translate('DEVICE.UNLOCK.UNLOCKED', { device: name }),
      );
      close();
    } else if (isLeft.current) {
      tellRefusal(translate('DEVICE.UNLOCK.STILL_LOCKED', { device: name }), problem);
    } else {
      setRefusal(problem);
      setChecking(false);
    }
  }
  // The waiting view comes first, then the check runs on without being awaited; its result arrives
  // only through tell.
  function check() {
    setChecking(true);
    void followUnlock(deviceId, purpose, tell);
  }

  return (
    <PopupFrame
      show={show}
      // A press beside it would lose what was typed.
      onHide={(reason) => reason !== 'backdrop' && close()}
      icon={<CircleSvgIcon iconName="lock" color="light-blue" />}
      hasCircle={false}
      cardClassName="tvx-popup--typed"
      title={translate('DEVICE.UNLOCK.UNLOCK_PURPOSE', { purpose: purposeWords(purpose).name })}
      subTitle={translate(isChecking ? 'DEVICE.UNLOCK.CHECKING' : 'DEVICE.UNLOCK.ENTER_USER', {
        device: name,
      })}
      buttons={
        isChecking
          ? [
              {
                answers: 'Enter',
                element: (
                  <Button key="leave" onClick={close}>
                    {translate('DEVICE.UNLOCK.IN_BACKGROUND')}
                  </Button>
                ),
              },
            ]
          : []
      }
    >
      {isChecking ? (
        <div role="status" className="tvx-unlock__checking">
          <Spinner />
          {translate('DEVICE.UNLOCK.CHECKING_USER', { username: values.username })}
        </div>
      ) : (
        <CredentialsForm
          values={values}
          field={field}
          refusal={refusal}
          onSubmit={() => send(deviceId, purpose, values)}
          onSaved={check}
          onCancel={close}
        />
      )}
    </PopupFrame>
  );
}

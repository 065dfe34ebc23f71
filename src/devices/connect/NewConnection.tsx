/*
 * Shows the popup in which people choose a protocol and a port, and hands both to onConnect. The
 * typed values live in the form state as text and are checked when connect runs, not while typing.
 * With a given protocol the choice is left out and the port field takes the focus. The popup opens
 * no connection itself: it closes and leaves that to its caller.
 */
import { useRef } from 'react';
import { c2eProtocols } from '@/domain/devices/c2eProtocols';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/form/Field';
import { FormContext } from '@/kit/form/formContext';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { useCheck } from '@/kit/form/useCheck';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { PopupFrame } from '@/kit/layers/PopupFrame';
import { inject } from '@/platform/injector';
import { translate } from './connect.texts';
import { cappedPort, isPossiblePort, portFor } from './portChoice';
import { clearSavedSessions } from './savedSessions';
import './NewConnection.css';

interface NewConnectionProps extends OpenedProps {
  deviceId: number;
  deviceName: string;
  /** Without a protocol people choose one. */
  protocol?: 'tcp';
  /** Runs within the press, so that a window may open. */
  onConnect: (protocol: string, port: number) => void;
}

/**
 * Entries without a protocol and those with configurable set to false are dropped; a protocol that
 * does not mention configurable stays in the choice.
 */
const protocols = Object.entries(c2eProtocols).flatMap(([value, protocol]) =>
  protocol && protocol.configurable !== false ? { value, title: protocol.name } : [],
);

/** Support asks for this "port" when a device should forget what was opened before. */
const FORGET = '3000';

/** Another port of a device, and how to get in through it. */
export function NewConnection({
  show,
  onCloseClick,
  deviceId,
  deviceName,
  protocol: given,
  onConnect,
}: NewConnectionProps) {
  // The check receives this element, so it needs the popup to be mounted; without it connect does
  // nothing.
  const card = useRef<HTMLElement>(null);
  const { hasProblems, isRight } = useCheck();
  // An empty protocol means that none is chosen yet, which the check for FORGET in connect relies
  // on.
  const { values, setValues, field } = useFormValues({ protocol: given ?? '', port: '' });
  const { protocol } = values;
  // Trimmed once here, so that the check, the cap and the number passed on all see the same text.
  const port = values.port.trim();

  function connect() {
    // Comes before the check of the fields, which would stop at the missing protocol. Once a
    // protocol is chosen or given, 3000 is a port like any other. The popup stays open afterwards.
    if (!protocol && port === FORGET) {
      const device = inject('deviceService').getDevice(deviceId);
      if (device) clearSavedSessions(device);
    } else if (card.current && isRight(card.current)) {
      // A port that is too high is replaced in the field and the press ends there: 70000 becomes
      // 65535, and only a second press connects, after people have seen the change.
      if (port !== cappedPort(port)) return setValues({ protocol, port: cappedPort(port) });
      onCloseClick();
      // The port leaves as a number, because addConnection compares it strictly with the ports of
      // the device to find a connection that exists already.
      onConnect(protocol, Number(port));
    }
  }

  return (
    <PopupFrame
      ref={card}
      data-testid="tvx-c2e-custom-popup"
      show={show}
      // A press beside it would lose what was typed.
      onHide={(reason) => reason !== 'backdrop' && onCloseClick()}
      title={translate(
        given ? 'CONNECT.TCP_TO' : 'DEVICE.DETAILS.CONNECT.CUSTOM_CONNECTION.TITLE',
        { name: deviceName },
      )}
      cardClassName="tvx-popup--typed tvx-c2e-popup"
      buttons={[
        {
          answers: 'Escape',
          element: (
            <Button key="cancel" onClick={() => onCloseClick()}>
              {translate('CANCEL')}
            </Button>
          ),
        },
        {
          answers: 'Enter',
          element: (
            <Button key="connect" variant="positive" onClick={connect}>
              {translate('CONNECT.TITLE')}
            </Button>
          ),
        },
      ]}
    >
      <FormContext value={{ hasProblems, checksTyping: false }}>
        {!given && (
          <Field
            label={translate('CONNECT.PROTOCOL')}
            required
            value={protocol}
            onChange={(chosen) => setValues({ protocol: chosen, port: portFor(chosen, port) })}
          >
            {(control) => <RadioGroup {...control} options={protocols} />}
          </Field>
        )}
        <Field
          label={translate('CONNECT.VIA')}
          required
          problem={isPossiblePort(port) ? undefined : translate('CONNECT.WRONG_PORT')}
          {...field('port')}
        >
          {(control) => (
            <Input {...control} inputMode="numeric" autoComplete="off" autoFocus={Boolean(given)} />
          )}
        </Field>
      </FormContext>
    </PopupFrame>
  );
}

import { useState } from 'react';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { latinDigits } from '@/platform/figures';
import { isMobile } from '@/platform/platformDetector';
import type { OneTimeSecret } from '@/requests/account/twoFactorAuthService';
import { QrCode } from './QrCode';
import { translate } from './twoFactor.texts';
import './TwoFactorSetUp.css';

interface TwoFactorSetUpProps extends OpenedProps {
  secret: OneTimeSecret;
  check: (code: string) => Promise<unknown>;
  /** Called with the code that was accepted. */
  onCloseClick(code?: string): void;
}

/** Ties an authenticator application to the account; its first code proves that it works. */
export function TwoFactorSetUp({ secret, check, show, onCloseClick }: TwoFactorSetUpProps) {
  const [typed, setTyped] = useState('');
  const code = latinDigits(typed.replace(/\s/g, ''));
  const isOnPhone = isMobile() && secret.secretUrl.startsWith('otpauth:');
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title="2FA"
      blockDropdownClick
      heightFitContent
      className="tvx-two-factor"
    >
      <Form
        submitText={translate('TWO_FACTOR.DONE')}
        failed="TWO_FACTOR.REFUSED"
        onSubmit={() => check(code)}
        onSaved={() => onCloseClick(code)}
        onCancel={() => onCloseClick()}
      >
        <figure>
          <figcaption>{translate('TWO_FACTOR.SCAN')}</figcaption>
          <QrCode text={secret.secretUrl} label={translate('TWO_FACTOR.PICTURE')} />
          {isOnPhone && <a href={secret.secretUrl}>{translate('TWO_FACTOR.OPEN')}</a>}
          <p>
            {translate('TWO_FACTOR.BY_HAND')}
            <code>{secret.secret}</code>
          </p>
        </figure>
        <Field
          label={translate('TWO_FACTOR.CODE')}
          problem={/^\d{6}$/.test(code) ? undefined : translate('TWO_FACTOR.NO_CODE')}
          value={typed}
          onChange={setTyped}
        >
          {(control) => <Input {...control} inputMode="numeric" autoComplete="one-time-code" />}
        </Field>
      </Form>
    </Modal>
  );
}

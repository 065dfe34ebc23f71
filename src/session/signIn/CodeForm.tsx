/*
 * Asks for the one-time code and hands it to onSubmit without spaces and in Latin digits. The
 * parent does the signing in and passes a problem back when it fails; each new problem object puts
 * the focus in the field again. The texts of the session are imported for their effect, since the
 * label of the submit button is defined there.
 */
import '../session.texts';
import { type FormEvent, useEffect, useId, useRef, useState } from 'react';
import { Button } from '@/kit/Button';
import { takeInFilled } from '@/kit/form/takeInFilled';
import { focusWhenFree } from '@/kit/layers/focusWhenFree';
import { usePageCover } from '@/kit/layers/usePageCover';
import { TextField } from '@/kit/TextField';
import { latinDigits } from '@/platform/figures';
import { inject } from '@/platform/injector';
import { translate } from './otherForms.texts';
import { SignInProblem } from './SignInProblem';
import type { Explanation } from './signInFailure';

interface CodeFormProps {
  problem: Explanation | undefined;
  onSubmit: (code: string) => void;
  onBack: () => void;
}

/** The second step of accounts that ask for a one-time code. */
export function CodeForm({ problem, onSubmit, onBack }: CodeFormProps) {
  // Kept just as typed, so that the field shows what the user entered; it is cleaned only on
  // submit.
  const [insertedCode, setInsertedCode] = useState('');
  // Changes only on submit, so the message stays while the user types. As long as it is set, the
  // problem of the former attempt is hidden and one message shows at a time.
  const [isEmpty, setEmpty] = useState(false);
  const codeField = useRef<HTMLInputElement>(null);
  const problemId = useId();
  usePageCover(onBack);
  // The next code takes the place of the refused one.
  useEffect(
    () => (problem && codeField.current ? focusWhenFree(codeField.current) : undefined),
    [problem],
  );

  const loginWithOtp = (event: FormEvent) => {
    event.preventDefault();
    // The spaces go first, then the digits are converted: '١٢٣ ٤٥٦' becomes '123456'.
    const code = latinDigits(insertedCode.replace(/\s/g, ''));
    // A field with nothing but spaces counts as empty too, and then nothing is sent.
    setEmpty(!code);
    if (code) onSubmit(code);
  };

  return (
    <form className="tvx-sign-in__form" onSubmit={loginWithOtp} {...takeInFilled} noValidate>
      <p>{translate('LOGIN.2FA.HINT')}</p>
      <TextField
        label={translate('LOGIN.2FA.CODE')}
        className="tvx-sign-in__code"
        value={insertedCode}
        onChange={({ target }) => setInsertedCode(target.value)}
        error={isEmpty}
        errorMessage={translate('LOGIN.2FA.MODAL.ERROR_EMPTY_CODE')}
        inputMode="numeric"
        autoComplete="one-time-code"
        aria-describedby={problemId}
        inputProps={{ ref: codeField }}
        autoFocus
      />
      <button type="button" className="tvx-sign-in__link" onClick={whereFindMyCode}>
        {translate('LOGIN.2FA.WHERE')}
      </button>
      <SignInProblem id={problemId} problem={isEmpty ? undefined : problem} />
      <Button submits variant="positive">
        {translate('LOGIN.SUBMIT')}
      </Button>
      <Button type="navigation" onClick={onBack}>
        {translate('LOGIN.BACK')}
      </Button>
    </form>
  );
}

/**
 * Needs nothing of the component's state, and the code typed so far stays in the field behind the
 * popup.
 */
function whereFindMyCode(): void {
  inject('tvxPopup').alert({
    iconClass: 'icon-notice2',
    title: translate('LOGIN.2FA.MODAL.FIND_CODE_POPUP.TITLE'),
    subTitle: translate('LOGIN.2FA.MODAL.FIND_CODE_POPUP.DESCRIPTION'),
    okText: translate('LOGIN.2FA.MODAL.FIND_CODE_POPUP.OK_BTN'),
  });
}

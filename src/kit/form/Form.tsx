import { type FormEvent, type ReactNode, useRef } from 'react';
import { useWrite } from '@/api/useWrite';
import type { WriteOptions } from '@/api/write';
import { useLifetime } from '@/platform/lifetime';
import { Button } from '../Button';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { SvgIcon } from '../SvgIcon';
import { FormContext } from './formContext';
import { RefusalText } from './RefusalText';
import { takeInFilled } from './takeInFilled';
import { tellGoesOn } from './tellGoesOn';
import { useCheck } from './useCheck';
import { useLock } from './useLock';
import './Form.css';

export interface FormProps extends WriteOptions {
  /** The fields. */
  children: ReactNode;
  /** The text of the primary button. */
  submitText: string;
  submitTestId?: string | undefined;
  /** A question before it is sent; on a no the form stays as it is. */
  asks?: (() => Promise<boolean>) | undefined;
  /** Sends it. Meanwhile the fields are locked; a refusal keeps what was typed and is told. */
  onSubmit: () => Promise<unknown>;
  /** The service has accepted it. */
  onSaved?: (() => void) | undefined;
  onCancel?: (() => void) | undefined;
  /** Where leaving it leads somewhere else than away. */
  cancelText?: string | undefined;
  cancelTestId?: string | undefined;
  /** For a form that stands on a screen: its buttons are there only while something has been changed. */
  changeCount?: number | undefined;
  /** The button that deletes; it stands apart from the others. */
  remove?: ReactNode;
  /**
   * For short forms: the primary button sleeps until this is true, and the fields say while typing
   * what is wrong. Without it the form can always be sent, and then says so.
   */
  isReady?: boolean | undefined;
  className?: string | undefined;
}

/** Fields and the buttons below them, from edge to edge of a card, a modal or a popup. */
export function Form({
  children,
  submitText,
  submitTestId,
  asks,
  onSubmit,
  failed,
  names,
  renews,
  explains,
  tracks,
  onSaved,
  onCancel,
  cancelText,
  cancelTestId,
  changeCount,
  remove,
  isReady,
  className,
}: FormProps) {
  const { hasProblems, isRight } = useCheck();
  const end = useRef<HTMLDivElement>(null);
  const screen = useLifetime();
  /** Also while the layer around it is only fading away. */
  const isLeft = () => screen.aborted || end.current?.closest('dialog')?.open === false;
  const { run, isBusy, refusal, forgetRefusal } = useWrite(onSubmit, {
    failed,
    names,
    renews,
    explains,
    tracks,
    // Whoever has discarded the changes meanwhile no longer sees the end of the form.
    showsRefusal: () => !isLeft() && !end.current?.hidden,
  });
  // What somebody types now would neither be sent nor stay.
  const lock = useLock<HTMLDivElement>(isBusy);

  async function send(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    if (isReady === false || !isRight(event.currentTarget)) return;
    if (asks && !(await asks())) return;
    // Whoever has left meanwhile is not called back by what follows.
    if ((await run()) && !isLeft()) onSaved?.();
  }

  function cancel() {
    tellGoesOn(end.current);
    forgetRefusal();
    onCancel?.();
  }

  return (
    <form
      className={classNames('tvx-form', className)}
      onSubmit={send}
      {...takeInFilled}
      noValidate
    >
      <div className="tvx-form__fields" {...lock}>
        <FormContext value={{ hasProblems, checksTyping: isReady !== undefined }}>
          {children}
        </FormContext>
      </div>
      <div ref={end} className="tvx-form__end" hidden={changeCount === 0}>
        {changeCount !== undefined && (
          <span className="tvx-form__changes">
            {translate('KIT.FIELDS_CHANGED', { count: changeCount })}
          </span>
        )}
        {remove && (
          <div className="tvx-form__remove" inert={isBusy}>
            {remove}
          </div>
        )}
        <div className="tvx-form__buttons">
          {refusal && (
            <p role="alert" className="tvx-form__refusal">
              <SvgIcon iconName="alert" size={2} />
              <RefusalText {...refusal} />
            </p>
          )}
          {onCancel && (
            <Button data-testid={cancelTestId} onClick={cancel}>
              {cancelText ?? translate(isBusy ? 'CLOSE' : 'CANCEL')}
            </Button>
          )}
          <Button
            submits
            data-testid={submitTestId}
            variant="positive"
            loading={isBusy}
            disabled={isReady === false}
          >
            {submitText}
          </Button>
        </div>
      </div>
    </form>
  );
}

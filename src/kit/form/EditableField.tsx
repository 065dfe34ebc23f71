import { type FormEvent, type KeyboardEvent, useId, useRef, useState } from 'react';
import { useWrite } from '@/api/useWrite';
import type { WriteOptions } from '@/api/write';
import { Button } from '../Button';
import { Input } from '../Input';
import { translate } from '../kit.texts';
import { SvgIcon } from '../SvgIcon';
import { FieldNote } from './FieldNote';
import { RefusalText } from './RefusalText';
import { tellGoesOn } from './tellGoesOn';
import './EditableField.css';

interface EditableFieldProps extends WriteOptions {
  label: string;
  value: string;
  /** Stands in for an empty value, such as "Add a note". */
  placeholder: string;
  onSave: (value: string) => Promise<unknown>;
  /** What is wrong with a text, in words; it can't be saved then. */
  findProblem?: ((text: string) => string | undefined) | undefined;
  maxLength?: number | undefined;
  disabled?: boolean | undefined;
}

/** A value among others that is changed where it stands. Several that change together are a form. */
export function EditableField({ value, placeholder, disabled, ...props }: EditableFieldProps) {
  const [isEdited, setEdited] = useState(false);
  const [hadFocus, setHadFocus] = useState(false);
  function close(isFocused: boolean) {
    setEdited(false);
    setHadFocus(isFocused);
  }
  if (isEdited) return <Editor {...props} value={value} onClose={close} />;
  return (
    <button
      type="button"
      className="tvx-editable"
      aria-label={`${props.label}: ${value || placeholder}`}
      disabled={disabled}
      // biome-ignore lint/a11y/noAutofocus: it takes the place of the editor that had the focus
      autoFocus={hadFocus}
      onClick={() => setEdited(true)}
    >
      <span className={value ? undefined : 'tvx-editable__empty'}>{value || placeholder}</span>
      {!disabled && <SvgIcon iconName="edit" size={1} />}
    </button>
  );
}

type EditorProps = Omit<EditableFieldProps, 'placeholder'> & {
  /** Told whether it had the focus. */
  onClose: (isFocused: boolean) => void;
};

function Editor({
  label,
  value,
  onSave,
  findProblem,
  maxLength,
  onClose,
  ...options
}: EditorProps) {
  const id = useId();
  const form = useRef<HTMLFormElement>(null);
  const [text, setText] = useState(value);
  const { run, isBusy, refusal } = useWrite(onSave, { ...options, showsRefusal: true });
  const problem = findProblem?.(text);

  function close() {
    // Whoever has left it meanwhile may be typing the next value already.
    if (form.current) onClose(form.current.contains(form.current.ownerDocument.activeElement));
  }
  function cancel() {
    tellGoesOn(form.current);
    close();
  }
  async function save(event: FormEvent) {
    event.preventDefault();
    if (!problem && (text === value || (await run(text)))) close();
  }
  function onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    cancel();
  }

  return (
    <form
      ref={form}
      className="tvx-editable__editor"
      onSubmit={save}
      onKeyDown={onKeyDown}
      noValidate
    >
      <Input
        autoFocus
        aria-label={label}
        aria-describedby={id}
        value={text}
        maxLength={maxLength}
        // What is typed while it is saved would be lost.
        readOnly={isBusy}
        error={Boolean(problem ?? refusal)}
        onChange={({ target }) => setText(target.value)}
      />
      <Button
        submits
        type="option"
        loading={isBusy}
        disabled={Boolean(problem)}
        aria-label={translate('KIT.SAVE')}
      >
        <SvgIcon iconName="tick" />
      </Button>
      <Button type="option" aria-label={translate('CANCEL')} onClick={cancel}>
        <SvgIcon iconName="close" />
      </Button>
      <FieldNote id={id} problem={problem ?? (refusal && <RefusalText {...refusal} />)} />
    </form>
  );
}

import { DeletedMeanwhile } from '@/api/meanwhile';
import type { WriteOptions } from '@/api/write';
import { Input } from '../Input';
import type { OpenedProps } from '../layers/layerList';
import { openLayer } from '../layers/openLayer';
import type { IconName } from '../SvgIcon';
import { Field } from './Field';
import { FormPopup } from './FormPopup';
import { TextArea } from './TextArea';
import { useFormValues } from './useFormValues';

interface TextQuestion extends WriteOptions {
  title: string;
  subTitle?: string | undefined;
  icon?: IconName | undefined;
  cssClass?: string;
  label: string;
  /** What is stored, and stands there at the beginning: it isn't sent again. Missing for something new. */
  text?: string | undefined;
  placeholder?: string | undefined;
  /** It may be left empty. */
  isOptional?: boolean;
  maxLength?: number;
  /** `problemOf` says what is too long; otherwise the end of it is cut off. */
  takesAnyLength?: boolean;
  inputMode?: 'email' | 'numeric' | undefined;
  /** Blanks are kept: a text may consist of them alone. */
  keepsBlanks?: boolean;
  /** Several lines. */
  isLong?: boolean;
  /** What is wrong with it, in words. */
  problemOf?: (text: string) => string | undefined;
  submitText: string;
  /**
   * Gets it without blanks around, unless they count. A refusal keeps the question open, with what was typed.
   * Where colleagues may edit the same text, it is read right before the write and given to `compare`;
   * nothing means that they have deleted what it belongs to.
   */
  onSubmit: (text: string, compare: (stored: string | undefined) => void) => Promise<unknown>;
}

/** As much as browsers take. */
const MOST_OF_ALL = 524_288;

/** Asks for one text: a name, a note, an address. `closed` tells when the question has gone. */
export const askForText = (question: TextQuestion) => openLayer(TextPopup, question);

function TextPopup({
  label,
  text,
  placeholder,
  isOptional = false,
  keepsBlanks = false,
  maxLength,
  takesAnyLength = false,
  inputMode,
  isLong = false,
  problemOf,
  onSubmit,
  show,
  onCloseClick,
  ...form
}: TextQuestion & OpenedProps) {
  const { values, field, sendChanges } = useFormValues({ text: text ?? '' });
  const toSent = (form: { text: string }) => (keepsBlanks ? form.text : form.text.trim());
  const typed = toSent(values);
  const Control = isLong ? TextArea : Input;
  return (
    <FormPopup
      {...form}
      open={show}
      onClose={() => onCloseClick()}
      onSubmit={() =>
        text === undefined
          ? onSubmit(typed, () => {})
          : sendChanges(
              (form) => ({ text: toSent(form) }),
              (_, compare) =>
                onSubmit(typed, (stored) => {
                  if (stored === undefined) throw new DeletedMeanwhile(`${text} is gone`);
                  compare({ text: stored });
                }),
            )
      }
    >
      <Field
        label={label}
        required={!isOptional}
        keepsBlanks={keepsBlanks}
        maxLength={maxLength}
        problem={problemOf?.(typed)}
        {...field('text')}
      >
        {(control) => (
          <Control
            autoFocus
            autoComplete="off"
            inputMode={inputMode}
            placeholder={placeholder}
            {...control}
            {...(takesAnyLength && { maxLength: MOST_OF_ALL })}
          />
        )}
      </Field>
    </FormPopup>
  );
}

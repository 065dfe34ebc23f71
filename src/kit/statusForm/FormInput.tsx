/*
 * Keeps the text of a field and chooses the icon at the end of its frame. The text lives in the
 * outer component because the clearing icon has to change it; the input is a component of its own
 * because it must stand below the frame to read its context. Typing goes up through `onText` and
 * comes back as `value`. Then an effect tells the frame and the outer component whether the text
 * is wrong.
 */
import {
  type InputHTMLAttributes,
  type RefObject,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { translate } from '../kit.texts';
import { useOnResize } from '../useOnResize';
import { FormContainer, type FormContainerProps, FrameContext } from './FormContainer';

interface FormInputProps extends Omit<FormContainerProps, 'onChange' | 'children' | 'ref'> {
  placeholder?: string | undefined;
  /**
   * Read once, on the first render; from then on the field keeps its own text.
   */
  initialValue?: string | undefined;
  onChange?: ((text: string) => void) | undefined;
  /** The rules of the browser, such as `type`, `required` and `pattern`, tell what is an error. */
  inputProps?: InputHTMLAttributes<HTMLInputElement> | undefined;
}

/** A narrower field needs its room for the text. */
const ROOM_FOR_CLEARING = 120;

/** A text in a frame. Without an icon of its own it offers to clear the text. */
export function FormInput({
  placeholder,
  initialValue = '',
  onChange,
  inputProps,
  icon,
  ...props
}: FormInputProps) {
  const [text, setText] = useState(initialValue);
  const [isWrong, setWrong] = useState(false);
  // Infinite until the first measurement, so that an unmeasured field counts as wide enough for
  // clearing.
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const measure = useCallback((frame: Element) => setWidth(frame.clientWidth), []);
  const frame = useOnResize<HTMLElement>(measure);
  const input = useRef<HTMLInputElement>(null);

  function change(next: string) {
    setText(next);
    onChange?.(next);
  }
  const clear = {
    iconName: 'clear-field',
    label: translate('KIT.CLEAR'),
    // The button disappears along with the text, so the focus is moved back to the input.
    onClick() {
      change('');
      input.current?.focus();
    },
  } as const;
  const isDisabled = props.initialStatus?.behaviour === 'disabled';
  // An error comes before clearing, and an icon from the caller replaces both. At a width of
  // exactly 120 clearing is still offered, at 119 no longer.
  const ownIcon = isWrong
    ? ({ iconName: 'alert' } as const)
    : text && width >= ROOM_FOR_CLEARING && !isDisabled
      ? clear
      : undefined;

  return (
    <FormContainer {...props} ref={frame} icon={icon ?? ownIcon}>
      <InnerInput
        {...inputProps}
        ref={input}
        placeholder={placeholder}
        value={text}
        onText={change}
        onWrong={setWrong}
      />
    </FormContainer>
  );
}

interface InnerInputProps extends InputHTMLAttributes<HTMLInputElement> {
  value: string;
  onText: (text: string) => void;
  onWrong: (isWrong: boolean) => void;
  ref: RefObject<HTMLInputElement | null>;
}

/**
 * The handlers and `disabled` come after the spread, so they replace those given in `inputProps`.
 */
function InnerInput({ onText, onWrong, ref, ...props }: InnerInputProps) {
  const { isDisabled, onChange, triggerFocus, triggerError } = use(FrameContext);
  const { value } = props;
  // Runs after the new text is in the input, so `validity` judges that text. It also runs on
  // mount, which makes the frame count an initial value as filled in without calling the caller's
  // `onChange`.
  const report = useEffectEvent(() => {
    // An empty text is not marked as wrong, even where `required` would refuse it.
    const isWrong = value !== '' && ref.current?.validity.valid === false;
    onChange(value);
    triggerError(isWrong);
    onWrong(isWrong);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: after every change of the text
  useEffect(() => report(), [value]);
  return (
    <input
      {...props}
      ref={ref}
      disabled={isDisabled}
      onChange={({ target }) => onText(target.value)}
      onFocus={() => triggerFocus(true)}
      onBlur={() => triggerFocus(false)}
    />
  );
}

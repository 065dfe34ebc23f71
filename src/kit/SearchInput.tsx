import {
  type FocusEvent,
  type KeyboardEvent,
  type MouseEvent,
  type Ref,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { latestLifetime, runAfter, useLifetime } from '@/platform/lifetime';
import { asSearched } from '@/platform/pastedText';
import { classNames, htmlEnhancer, splitLayout } from './htmlEnhancer';
import type { InputProps } from './Input';
import { translate } from './kit.texts';
import type { LayoutAttributes } from './layoutAttributes';
import { Spinner } from './Spinner';
import { SvgIcon } from './SvgIcon';
import './Input.css';
import './SearchInput.css';

type InputAttributes = Omit<
  InputProps,
  keyof LayoutAttributes | 'value' | 'onChange' | 'onFocus' | 'error' | 'noArrows' | 'ref'
>;

interface SearchInputProps extends LayoutAttributes, InputAttributes {
  value?: string | null | undefined;
  /** Receives the text once typing pauses. */
  onChange?: ((text: string) => void) | undefined;
  /** The pause in milliseconds. It and `minimumChars` stay as the field was first drawn with. */
  debounceTimeout?: number | undefined;
  /** The shortest text that is reported; an emptied field always is. */
  minimumChars?: number | undefined;
  /** Receives the text at once. */
  onEnterKeyPress?: ((text: string) => void) | undefined;
  onFocus?: ((event: FocusEvent<HTMLInputElement>) => void) | undefined;
  /** Receives the press on the clear control; the empty text is reported after the pause. */
  onClear?: ((event: MouseEvent<HTMLButtonElement>) => void) | undefined;
  loading?: boolean | undefined;
  /** How much the text has found: screen readers say it, the list below shows it. */
  found?: number | undefined;
  ref?: Ref<HTMLInputElement> | undefined;
}

/** A list below answers these by what it shows: they must not come before what was typed. */
const LIST_KEYS = /^(Enter|ArrowUp|ArrowDown)$/;

export function SearchInput({
  value,
  onChange,
  debounceTimeout = 300,
  minimumChars = 0,
  onEnterKeyPress,
  onFocus,
  onClear,
  loading = false,
  found,
  className,
  ref,
  ...props
}: SearchInputProps) {
  const input = useRef<HTMLInputElement>(null);
  useImperativeHandle(ref, () => input.current as HTMLInputElement);
  const [layout, attributes] = splitLayout(props);
  const [isFocused, setFocused] = useState(false);
  const [text, setText] = useState(value ?? '');
  const [lastValue, setLastValue] = useState(value);
  const [reported, setReported] = useState<string>();
  if (value !== lastValue) {
    setLastValue(value);
    setReported(undefined);
    // What was reported may come back late: it must not undo what was typed meanwhile.
    if (value !== reported) setText(value ?? text);
  }

  const [rules] = useState({ debounceTimeout, minimumChars });
  const report = useRef(onChange);
  report.current = onChange;
  const lifetime = useLifetime();
  const restartPause = useMemo(() => latestLifetime(lifetime), [lifetime]);
  const waiting = useRef<() => void>(undefined);

  function onType(typed: string) {
    setText(typed);
    // The field itself keeps what was typed: a word may still be composed in it.
    const wanted = asSearched(typed);
    const isReported = wanted === '' || wanted.length >= rules.minimumChars;
    const run = () => {
      waiting.current = undefined;
      // The owner may have put another text in its place since.
      if (!isReported || input.current?.value !== typed) return;
      // Drawn at once: the next key may be one that the list answers.
      flushSync(() => {
        setReported(wanted);
        report.current?.(wanted);
      });
    };
    waiting.current = run;
    runAfter(rules.debounceTimeout, run, restartPause());
  }

  return (
    <div {...htmlEnhancer({ className: classNames('tvx-search-input', className), ...layout })}>
      {loading ? (
        <Spinner width={20} />
      ) : (
        <SvgIcon iconName="search" size={2} color={isFocused ? 'light-blue' : 'medium-gray'} />
      )}
      <input
        aria-label={props.placeholder}
        {...attributes}
        ref={input}
        type="search"
        className="tvx-input__control"
        value={text}
        onChange={({ target }) => onType(target.value)}
        onKeyDown={(event: KeyboardEvent<HTMLInputElement>) => {
          props.onKeyDown?.(event);
          if (event.key === 'Enter' && onEnterKeyPress) {
            onEnterKeyPress(asSearched(event.currentTarget.value));
          } else if (LIST_KEYS.test(event.key) && waiting.current) {
            restartPause();
            waiting.current();
          }
          if (event.key !== 'Escape' || !text || event.defaultPrevented) return;
          // The next one closes what the field stands in.
          event.preventDefault();
          onType('');
        }}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          props.onBlur?.(event);
        }}
      />
      {text && (
        <button
          type="button"
          className="tvx-search-input__clear"
          aria-label={translate('KIT.CLEAR_SEARCH')}
          onClick={(event) => {
            onClear?.(event);
            onType('');
            input.current?.focus();
          }}
        >
          <SvgIcon iconName="close" size={1} />
        </button>
      )}
      {found !== undefined && (
        <span role="status" className="tvx-only-read">
          {text &&
            asSearched(text) === (reported ?? value) &&
            !loading &&
            translate('KIT.FOUND', { count: found })}
        </span>
      )}
    </div>
  );
}

/*
 * Builds a labelled text input with a frame and an error line. The text lives in state, so typing
 * shows even if the caller doesn't hand it back, and a changed `value` replaces it. Text and focus
 * together decide whether the label rests inside the frame or stands above. Layout props go to the
 * outer box, the remaining ones to the input.
 */
import { type ChangeEvent, type FocusEvent, useId, useState } from 'react';
import { Box } from './Box';
import { classNames, splitLayout } from './htmlEnhancer';
import { Input, type InputProps } from './Input';
import { InputError } from './InputContainer';
import { Label } from './Label';
import type { LayoutAttributes } from './layoutAttributes';
import './TextField.css';

interface TextFieldProps
  extends LayoutAttributes,
    Omit<InputProps, keyof LayoutAttributes | 'value'> {
  label?: string | undefined;
  value?: string | number | undefined;
  errorMessage?: string | undefined;
  /** Keeps the error frame but drops its line. */
  noErrorMessage?: boolean | undefined;
  /** For the input alone, not for the frame around it. */
  inputProps?: InputProps | undefined;
  /**
   * Added to the label whenever it stands above, so also on a filled field without focus.
   */
  focusedLabelClassName?: string | undefined;
  /** The label stands above from the start, so that nothing moves in a form of several fields. */
  labelStands?: boolean | undefined;
}

/** A text input whose label makes room once there is something to read. */
export function TextField({
  label,
  value = '',
  onChange,
  required,
  disabled,
  error = false,
  errorMessage = 'Required Field',
  noErrorMessage = false,
  autoFocus = false,
  onFocus,
  onBlur,
  inputProps,
  focusedLabelClassName,
  labelStands = false,
  className,
  'aria-describedby': describedBy,
  ...props
}: TextFieldProps) {
  const ownId = useId();
  // Ties label, input and error line together; the id of the error line is derived from it.
  const id = props.id ?? ownId;
  // Starts from `autoFocus`, so the label is already up in the first render, before any focus
  // event.
  const [isFocused, setFocused] = useState(autoFocus);
  const [text, setText] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  // Compares with the last `value`, not with the text; otherwise typing "River" while `value`
  // stays empty would be undone at once. Setting state while rendering makes React start over
  // before it shows the old text, and storing `lastValue` ends the repetition.
  if (value !== lastValue) {
    setLastValue(value);
    setText(value);
  }
  // Browsers draw the format of a date inside the empty field.
  const hasFormat = /date|time|month|week/.test(inputProps?.type ?? props.type ?? '');
  // Compared with the empty string because `value` may be a number: 0 is text to read and lifts
  // the label.
  const isFloating = labelStands || isFocused || text !== '' || hasFormat;
  const hasErrorLine = error && !noErrorMessage;
  const [layout, inputAttributes] = splitLayout(props);

  // The order of the props on the input matters: `inputProps` wins over the general attributes,
  // but the value, the flags and the three handlers come later and can't be replaced through it.
  return (
    <Box
      flexDirection="column"
      pb="xs"
      className={classNames('tvx-text-field', className)}
      {...layout}
    >
      <div
        className={classNames(
          'tvx-text-field__frame',
          !isFloating && !props.placeholder && 'tvx-text-field__frame--resting',
          error && 'tvx-text-field__frame--error',
          disabled && 'tvx-text-field__frame--disabled',
        )}
      >
        <Label
          Component="label"
          htmlFor={id}
          className={classNames('tvx-text-field__label', isFloating && focusedLabelClassName)}
        >
          {label}
          {required && '*'}
        </Label>
        <Input
          id={id}
          aria-describedby={classNames(describedBy, hasErrorLine && `${id}-error`) || undefined}
          {...inputAttributes}
          {...inputProps}
          autoFocus={autoFocus}
          value={text}
          error={error}
          disabled={disabled}
          required={required}
          onChange={(event: ChangeEvent<HTMLInputElement>) => {
            // If the caller answers with a different `value`, that one replaces the text in the
            // next render; if its `value` stays the same, the typed text remains.
            setText(event.target.value);
            onChange?.(event);
          }}
          onFocus={(event: FocusEvent<HTMLInputElement>) => {
            onFocus?.(event);
            setFocused(true);
          }}
          onBlur={(event: FocusEvent<HTMLInputElement>) => {
            onBlur?.(event);
            setFocused(false);
          }}
        />
      </div>
      {hasErrorLine && <InputError id={`${id}-error`}>{errorMessage}</InputError>}
    </Box>
  );
}

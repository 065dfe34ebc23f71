/*
 * Lays out a control with its texts in one row and the errors in a column below. The container
 * sorts its direct children by element type, so they may be passed in any order. When disabled, it
 * drops the errors and hands the flag to the remaining elements by cloning them; the text block
 * turns that flag into a class.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { classNames } from './htmlEnhancer';
import { Label, type LabelProps } from './Label';
import './InputContainer.css';

interface InputContainerProps extends BoxProps {
  disabled?: boolean | undefined;
}

/** Puts a control beside its texts, and its errors below them. */
export function InputContainer({
  disabled = false,
  className,
  children,
  ...props
}: InputContainerProps) {
  // Flattens nested arrays, drops null and booleans, and gives elements the keys that the filtered
  // lists below need. Fragments are not opened.
  const parts = Children.toArray(children);
  const errors = disabled ? [] : parts.filter(isError);
  return (
    <Box flexDirection="column" className={classNames('tvx-input-container', className)} {...props}>
      <Box gap="xxs" alignItems="center" mb="xxs">
        {parts.filter((part) => !isError(part)).map((part) => (disabled ? disable(part) : part))}
      </Box>
      {errors}
    </Box>
  );
}

function isError(part: ReactNode): boolean {
  // Compares the component itself: an error wrapped in a fragment or another component stays in
  // the row.
  return isValidElement(part) && part.type === InputError;
}

function disable(part: ReactNode): ReactNode {
  // Plain text has no props to set and passes through. The clone overrides a child's own
  // `disabled`.
  return isValidElement(part)
    ? cloneElement(part as ReactElement<{ disabled: boolean }>, { disabled: true })
    : part;
}

/** The text block beside a control. */
function InputText({ disabled, className, ...props }: InputContainerProps) {
  return (
    <Box
      flexDirection="column"
      className={classNames('tvx-input-text', disabled && 'tvx-input-text--disabled', className)}
      {...props}
    />
  );
}
InputContainer.Text = InputText;

/** The name of a control; with `htmlFor` it is the control's label. */
export function InputTitle({ className, ...props }: LabelProps) {
  return (
    <Label
      Component={props.htmlFor ? 'label' : 'span'}
      className={classNames('tvx-input-title', className)}
      {...props}
    />
  );
}

export function InputDescription({ className, ...props }: LabelProps) {
  return (
    <Label size="light" className={classNames('tvx-input-description', className)} {...props} />
  );
}

export function InputError({ className, ...props }: LabelProps) {
  return (
    <Label
      size="small"
      color="offline"
      role="alert"
      className={classNames('tvx-input-error', className)}
      {...props}
    />
  );
}
InputError.displayName = 'InputError';

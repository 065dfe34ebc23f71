/*
 * Draws a name and its value as a row header and a cell for screen readers. These roles need a
 * table around them, which the caller provides with role="table" on the container of the rows.
 */
import { Box, type BoxProps } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label, type LabelProps } from '../Label';
import './KeyValueRow.css';

/** A line of a detail panel: a `Summary` and its `Value`. */
export function KeyValueRow({ className, ...props }: BoxProps) {
  // A caller can replace the role or the width, but its class is added to the row's own.
  return (
    <Box
      role="row"
      width="100%"
      justifyContent="space-between"
      {...props}
      className={classNames('tvx-key-value', className)}
    />
  );
}

/** The name of the value. */
export function Summary({
  color = 'medium-gray',
  children,
}: Pick<LabelProps, 'color' | 'children'>) {
  return (
    <Label role="rowheader" size="light" ellipsis color={color} className="tvx-key-value__summary">
      {children}
    </Label>
  );
}

export function Value({ className, ...props }: BoxProps) {
  // Stacks its children, so a second line can stand below the value.
  return (
    <Box
      role="cell"
      flexDirection="column"
      {...props}
      className={classNames('tvx-key-value__value', className)}
    />
  );
}

import { Box, type BoxProps } from '../Box';
import { Label, type LabelProps } from '../Label';
import './KeyValueRow.css';

/** A line of a detail panel: a `Summary` and its `Value`. */
export function KeyValueRow(props: BoxProps) {
  return (
    <Box
      role="row"
      width="100%"
      justifyContent="space-between"
      {...props}
      className="tvx-key-value"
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

export function Value(props: BoxProps) {
  return <Box role="cell" flexDirection="column" {...props} className="tvx-key-value__value" />;
}

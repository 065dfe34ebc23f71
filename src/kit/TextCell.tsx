import { Label, type LabelProps } from './Label';

interface TextCellProps extends Omit<LabelProps, 'value'> {
  value?: unknown;
}

/** The cell of a table that shows its value, on one line. The whole text stands in its tooltip. */
export function TextCell({ value, ...props }: TextCellProps) {
  const text = String(value ?? '');
  return (
    <Label ellipsis title={text} {...props}>
      {text}
    </Label>
  );
}

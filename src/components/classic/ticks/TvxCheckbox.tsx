import { TickField } from '@/kit/form/TickField';

interface TvxCheckboxProps {
  value: boolean;
  onChange: (value: boolean) => void;
  fieldLabel: string;
  fieldRequired?: boolean | undefined;
  /** Said when it must be ticked and is not. */
  fieldErrorLabel?: string | undefined;
  disabled?: boolean | undefined;
}

export function TvxCheckbox({
  fieldLabel,
  fieldRequired = false,
  fieldErrorLabel,
  ...tick
}: TvxCheckboxProps) {
  const problem = fieldRequired && !tick.value ? fieldErrorLabel : undefined;
  return (
    <TickField
      {...tick}
      label={fieldLabel}
      problem={problem}
      required={fieldRequired && !problem}
    />
  );
}

interface CheckboxTextProps extends Pick<TvxCheckboxProps, 'value' | 'onChange' | 'disabled'> {
  defaultLabel?: string | undefined;
  uncheckedLabel?: string | undefined;
  checkedLabel?: string | undefined;
}

/** A check box whose text tells its state. */
export function CheckboxText({
  defaultLabel,
  uncheckedLabel = defaultLabel,
  checkedLabel = defaultLabel,
  ...tick
}: CheckboxTextProps) {
  return <TickField {...tick} label={tick.value ? checkedLabel : uncheckedLabel} />;
}

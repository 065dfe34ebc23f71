/*
 * Offers two check boxes built on the kit's `TickField`: one that can insist on being ticked, and
 * one whose text follows its state. Neither keeps the value; the caller does. `TvxCheckbox` puts a
 * changed copy of the form context around its own field, so forcing its error leaves the other
 * fields of the form alone.
 */
import { use } from 'react';
import { FormContext } from '@/kit/form/formContext';
import { TickField } from '@/kit/form/TickField';

interface TvxCheckboxProps {
  value: boolean;
  onChange: (value: boolean) => void;
  fieldLabel: string;
  fieldName?: string | undefined;
  fieldId?: string | undefined;
  fieldRequired?: boolean | undefined;
  /** Said when it must be ticked and is not. */
  fieldErrorLabel?: string | undefined;
  /** Says so before the form was sent. */
  forceShowError?: boolean | undefined;
  disabled?: boolean | undefined;
}

export function TvxCheckbox({
  fieldLabel,
  fieldName,
  fieldId,
  fieldRequired = false,
  fieldErrorLabel,
  forceShowError = false,
  ...tick
}: TvxCheckboxProps) {
  const form = use(FormContext);
  // Set only while a required box is unticked. If the caller gave no `fieldErrorLabel` it stays
  // undefined, and `required` below remains on.
  const problem = fieldRequired && !tick.value ? fieldErrorLabel : undefined;
  return (
    <FormContext value={{ ...form, hasProblems: form.hasProblems || forceShowError }}>
      <TickField
        {...tick}
        id={fieldId}
        name={fieldName}
        label={fieldLabel}
        problem={problem}
        required={fieldRequired && !problem}
      />
    </FormContext>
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

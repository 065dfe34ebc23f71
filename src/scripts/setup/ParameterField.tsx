import { Field } from '@/kit/form/Field';
import { Input } from '@/kit/Input';
import { NumberInput } from '@/kit/NumberInput';
import type { NewDriverParameter } from '@/requests/scripts/scriptRecords';
import { ParameterListInput } from './ParameterListInput';
import { LONGEST_VALUE, type ParameterText, valueProblem } from './parameterForm';

interface ParameterFieldProps {
  parameter: Pick<NewDriverParameter, 'name' | 'label' | 'value_type'>;
  value: ParameterText;
  onChange: (value: ParameterText) => void;
  /** What else is to be told about it. */
  refusal?: string | undefined;
  required?: boolean;
  disabled?: boolean;
}

/** The value of a parameter: a text, a number, or a list of texts. */
export function ParameterField({
  parameter,
  value,
  onChange,
  refusal,
  required = false,
  disabled = false,
}: ParameterFieldProps) {
  const { name, label, value_type } = parameter;
  const problem = valueProblem(parameter, value, { isRequired: required });
  return (
    <Field
      label={label || name}
      required={required}
      disabled={disabled}
      // At once: nobody has to look for what is missing.
      refusal={disabled ? undefined : (problem ?? refusal)}
      value={value}
      onChange={onChange}
    >
      {({ value: _, onChange: change, maxLength: _none, ...control }) =>
        Array.isArray(value) ? (
          <ParameterListInput {...control} value={value} onChange={change} />
        ) : value_type === 'NUMBER' ? (
          <NumberInput {...control} maxLength={LONGEST_VALUE} value={value} onChange={change} />
        ) : (
          <Input {...control} maxLength={LONGEST_VALUE} value={value} onChange={change} />
        )
      }
    </Field>
  );
}

import { Field } from '@/kit/form/Field';
import { Input } from '@/kit/Input';
import type { NewDriverParameter } from '@/requests/scripts/scriptRecords';
import { ParameterListInput } from './ParameterListInput';
import { LONGEST_VALUE, type ParameterText, UNREADABLE, valueProblem } from './parameterForm';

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
        ) : (
          <Input
            {...control}
            {...(value_type === 'NUMBER' && { type: 'number', step: 'any', noArrows: true })}
            maxLength={LONGEST_VALUE}
            value={value === UNREADABLE ? '' : value}
            onChange={({ target }) => change(target.validity.badInput ? UNREADABLE : target.value)}
          />
        )
      }
    </Field>
  );
}

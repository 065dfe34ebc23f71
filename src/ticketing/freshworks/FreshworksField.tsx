/*
 * Shows one help desk field with the control that fits its choices or its type, and reports a
 * change as an object with just the changed label. It keeps no state: the parent lays the change
 * over the other values and passes them back. A field with choices may become several selects, one
 * for each level that levelsOf finds.
 */
import { DatePicker } from '@/kit/dates/DatePicker';
import { FigureInput } from '@/kit/FigureInput';
import { Field } from '@/kit/form/Field';
import { TickField } from '@/kit/form/TickField';
import { Input } from '@/kit/Input';
import { Select } from '@/kit/select/Select';
import { capitalized } from '@/platform/capitalized';
import { now } from '@/platform/dates';
import { translate } from '../ticketing.texts';
import { type FieldValues, type FreshworksFieldRecord, levelsOf, toDay } from './fieldLevels';

interface FreshworksFieldProps {
  field: FreshworksFieldRecord;
  values: FieldValues;
  onChange: (members: FieldValues) => void;
}

/** One field by its kind; choices that depend on one another stand below each other. */
export function FreshworksField({ field, values, onChange }: FreshworksFieldProps) {
  const { label, type } = field;
  const value = values[label];
  // Shared by the kinds that can lack an answer. Each caller decides what counts as missing,
  // because an empty text is an answer for some kinds and not for others.
  const about = (name: string, isMissing: boolean) => ({
    label: capitalized(name),
    hasStar: true,
    problem: isMissing ? translate('KIT.REQUIRED') : undefined,
  });

  // Choices are looked at before the type, so a field that has them is a select whatever its type
  // says.
  if (field.choices?.length) {
    return levelsOf(field, values).map((level) => {
      const chosen = String(values[level.label] ?? '');
      return (
        <Field
          key={level.label}
          {...about(level.label, !chosen)}
          value={chosen}
          onChange={(next) => {
            // The select works with texts, so the option is looked up to report its own value: '3'
            // gives back the number 3 if that was offered. The empty default finds no option and
            // reports undefined, which valuesOf leaves out.
            const option = level.options.find(({ value }) => String(value) === next);
            onChange({ [level.label]: option?.value });
          }}
        >
          {(control) => (
            <Select
              {...control}
              defaultOption={{ value: '', title: translate('TICKETING.CHOOSE') }}
              groups={[
                {
                  key: level.label,
                  items: level.options.map((option) => ({ value: String(option.value) })),
                },
              ]}
            />
          )}
        </Field>
      );
    });
  }
  // No missing mark here, since a box that is not ticked is an answer.
  if (type === 'custom_checkbox') {
    return (
      <TickField
        label={capitalized(label)}
        value={value === true}
        onChange={(isOn) => onChange({ [label]: isOn })}
      />
    );
  }
  // The time is added to the stored day so that it is read as local midnight. A day alone is read
  // as UTC, which would show the day before to the west of Greenwich.
  if (type === 'custom_date') {
    return (
      <Field
        {...about(label, !value)}
        value={value ? new Date(`${value}T00:00`) : new Date(now())}
        onChange={(date) => onChange({ [label]: toDay(date) })}
      >
        {(control) => <DatePicker {...control} max={new Date(now())} />}
      </Field>
    );
  }
  if (type === 'custom_number' || type === 'custom_decimal') {
    // An empty text stands for no figure, so 0 is still a valid answer.
    const figure = (value ?? '') as number | '';
    // The problem for NaN is spread after the shared members and so replaces theirs.
    return (
      <Field<number | ''>
        {...about(label, figure === '')}
        {...(Number.isNaN(figure) && { problem: translate('KIT.NOT_A_NUMBER') })}
        value={figure}
        onChange={(typed) => onChange({ [label]: typed })}
      >
        {(control) => <FigureInput {...control} />}
      </Field>
    );
  }
  return (
    <Field
      // A text that somebody has emptied is an answer too.
      {...about(label, value === undefined || value === null)}
      value={String(value ?? '')}
      onChange={(typed) => onChange({ [label]: typed })}
    >
      {(control) => <Input {...control} autoComplete="off" />}
    </Field>
  );
}

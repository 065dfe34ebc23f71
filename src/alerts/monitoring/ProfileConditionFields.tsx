/*
 * Draws the condition as a sentence: a choice of comparison, as many inputs as that comparison
 * takes, and the unit. All of them edit one comparison object in the shared form, so each change
 * hands on a whole new object and keeps the other parts. The problems are worked out again from
 * that object each time it is drawn, once for the field as a whole and once for each value.
 */
import { Fragment } from 'react';
import { Field } from '@/kit/form/Field';
import { Input } from '@/kit/Input';
import { Select } from '@/kit/select/Select';
import { getUnitScale } from '@/kit/values/unitScales';
import { withUnit } from '@/kit/values/withUnit';
import { useProfileEditor } from './ManageMonitoringProfile';
import { translate } from './monitoring.texts';
import {
  comparisonText,
  isFilled,
  missingOf,
  problemsOfOperands,
  selectOperator,
  unitOfNewProfile,
} from './profileForm';

/** "is between 800 and 1000 Mb/s": how the value is compared, and with what. */
export function ProfileConditionFields() {
  const { form, isConditionStored, field, operators, variableUnit, canOnlyEditContactChannels } =
    useProfileEditor();
  // The function puts a stored comparison into words, such as "is above 85%", for the note on what
  // is stored now. The rest in told goes to the field as it is.
  const {
    value: comparison,
    onChange,
    ...told
  } = field('comparison', (stored) => comparisonText(stored, operators, variableUnit));
  const { selectedOperatorIdentifier: identifier, selectedOperands } = comparison;
  // Undefined until a comparison is chosen. There are no inputs and no unit then, and the list
  // itself carries the error.
  const operator = identifier ? operators[identifier] : undefined;
  // This number rules the inputs. A change rebuilds the values to exactly this length: with two
  // places and only "20" stored, typing 80 into the second gives "20" and "80", and a place not
  // yet filled becomes an empty text.
  const operands = operator?.operands ?? 0;
  const problems = operator ? problemsOfOperands(comparison, operator) : [];
  // The first thing wrong with the condition as a whole, while the list above tells which input to
  // mark.
  const problem = missingOf(form, operators).condition;
  // One that can never hold may have been stored before. It says so, but who is told can be changed.
  const isKept = isConditionStored && isFilled(comparison, operator);
  // A unit without a scale has nothing to choose from, so it is written behind the value as plain
  // text.
  const units = getUnitScale(variableUnit);
  const items = Object.entries(operators).map(([value, { label }]) => ({ value, title: label }));
  // The same text goes in as a problem or as a refusal, never as both. A stored "90 %" is a
  // refusal: it is shown right away, its input is not marked as wrong, and the form can still be
  // saved with other channels.
  return (
    <Field
      label={translate('MONITORING_PROFILES.DETAIL.CONDITION')}
      required
      problem={isKept ? undefined : problem}
      refusal={isKept ? problem : undefined}
      disabled={canOnlyEditContactChannels}
      value={identifier ?? ''}
      onChange={(value) => onChange(selectOperator(comparison, value, operators))}
      {...told}
    >
      {(control) => (
        <div className="tvx-profile-condition">
          <Select
            groups={[{ key: 'operators', items }]}
            defaultOption={{ value: '', title: translate('MONITORING_PROFILES.DETAIL.CHOOSE') }}
            {...control}
            error={control.error && operands === 0}
          />
          {Array.from({ length: operands }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a value is known by its place
            <Fragment key={index}>
              {index > 0 && translate('AND')}
              <Input
                aria-label={translate('MONITORING_PROFILES.DETAIL.VALUE', {
                  place: operands > 1 && index + 1,
                })}
                aria-describedby={control['aria-describedby']}
                data-wrong={(!isKept && Boolean(problems[index])) || undefined}
                error={control.error && Boolean(problems[index])}
                disabled={canOnlyEditContactChannels}
                value={selectedOperands[index] ?? ''}
                onChange={({ target }) =>
                  onChange({
                    ...comparison,
                    selectedOperands: Array.from({ length: operands }, (_, at) =>
                      at === index ? target.value : (selectedOperands[at] ?? ''),
                    ),
                  })
                }
              />
            </Fragment>
          ))}
          {operands > 0 &&
            (units ? (
              <Select
                aria-label={translate('MONITORING_PROFILES.DETAIL.UNIT')}
                disabled={canOnlyEditContactChannels}
                groups={[
                  {
                    key: 'units',
                    items: units.map(({ value, label }) => ({ value, title: label })),
                  },
                ]}
                value={unitOfNewProfile(comparison.operandsUnit, variableUnit)}
                onChange={({ target }) => onChange({ ...comparison, operandsUnit: target.value })}
              />
            ) : (
              withUnit('', variableUnit)
            ))}
        </div>
      )}
    </Field>
  );
}

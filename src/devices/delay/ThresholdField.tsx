/*
 * Keeps what is typed apart from the saved value until a save succeeds. Enter or leaving the field
 * calls save, which checks the range, sends through useWrite and then drops the typed text, so
 * that the value from outside shows again.
 */
import { useState } from 'react';
import { useWrite } from '@/api/useWrite';
import { Field } from '@/kit/form/Field';
import { FormContext } from '@/kit/form/formContext';
import { RefusalText } from '@/kit/form/RefusalText';
import { Input } from '@/kit/Input';
import { isLookAway } from '@/kit/isLookAway';
import { typedNumber } from '@/platform/figures';
import { translate } from './delay.texts';

interface ThresholdFieldProps {
  label: string;
  unit: string;
  value: number;
  most: number;
  onSave: (value: number) => Promise<unknown>;
}

/** A number that is saved once it is left, or with Enter. */
export function ThresholdField({ label, unit, value, most, onSave }: ThresholdFieldProps) {
  // Undefined means untouched, which is not the same as an emptied field: that one is checked
  // against the range.
  const [typed, setTyped] = useState<string>();
  // Set at the first attempt to save, so problems do not count while the first digits are typed.
  const [isSent, setSent] = useState(false);
  const { run, isBusy, refusal, forgetRefusal } = useWrite(onSave, {
    failed: 'DEVICE.DELAY.NOT_SAVED',
    showsRefusal: true,
  });
  const next = typedNumber(typed ?? '');
  // Both ends are allowed: with most 100, 1 and 100 pass, while 0, 101 and 2.5 do not.
  const isPossible = typed === undefined || (Number.isInteger(next) && next >= 1 && next <= most);

  async function save() {
    setSent(true);
    if (typed === undefined || !isPossible) return;
    // An unchanged number is not sent. If the write fails, the typed text stays for another try.
    if (next === value || (await run(next))) setTyped(undefined);
  }

  return (
    <FormContext value={{ hasProblems: isSent, checksTyping: false }}>
      <Field
        label={label}
        value={typed ?? String(value)}
        problem={isPossible ? undefined : translate('DEVICE.DELAY.OUT_OF_RANGE', { most })}
        refusal={refusal && <RefusalText {...refusal} />}
        onChange={(text) => {
          // A changed text lifts the refusal, and with it the bar on saving when the field is
          // left.
          forgetRefusal();
          setTyped(text);
        }}
      >
        {(control) => (
          <span className="tvx-delay-alert__number">
            <Input
              {...control}
              // A disabled one would lose the focus.
              readOnly={isBusy}
              inputMode="numeric"
              // What was refused is sent again by Enter, or once it is another number.
              onBlur={(event) => !refusal && !isLookAway(event) && void save()}
              onKeyDown={({ key }) => key === 'Enter' && void save()}
            />
            <span aria-hidden="true">{unit}</span>
          </span>
        )}
      </Field>
    </FormContext>
  );
}

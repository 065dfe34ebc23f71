/*
 * Shows the chosen US state on a button and opens a popup list to change it. The popup deals in
 * codes, while `onChange` hands out whole records, so `byCode` translates both the picked code and
 * a code given as `value`.
 */
import { translate } from '../forms.texts';
import { ChooserButton, type ChooserProps } from './ChooserButton';
import { chooseInPopup } from './chooseInPopup';
import { useRecordOf } from './useRecordOf';
import { US_STATES, type UsState } from './usStates';

interface UsStatesSelectProps extends ChooserProps {
  /** The chosen state, or its two letters to start from. */
  value: UsState | string | undefined;
  onChange: (state: UsState) => void;
  buttonLabel?: string | undefined;
}

const byCode = (wanted: string) => US_STATES.find(({ code }) => code === wanted);
const items = US_STATES.map(({ code, full_name }) => ({ value: code, title: full_name }));
/**
 * Built once for all instances, as the list of states is fixed.
 */
const groups = [{ key: 'states', items }];

export function UsStatesSelect({
  value,
  onChange,
  buttonLabel = translate('US_STATE.CHOOSE'),
  ...button
}: UsStatesSelectProps) {
  const chosen = useRecordOf(value, byCode, onChange);
  async function open() {
    const code = await chooseInPopup({
      title: translate('US_STATE.TITLE'),
      cssClass: 'tvx-us-states-list-dialog',
      groups,
      value: chosen?.code,
    });
    // Cancelling settles with undefined, which leaves the present state as it is.
    const state = code && byCode(code);
    if (state) onChange(state);
  }
  return <ChooserButton {...button} text={chosen?.full_name ?? buttonLabel} onClick={open} />;
}

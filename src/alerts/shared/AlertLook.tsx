/*
 * Draws the colour choice and the on/off switch of a shared alert. It keeps no state: both values
 * come in with their own `onChange`, and a click or toggle goes straight back to whoever holds the
 * form.
 */
import { ColoredRadio } from '@/components/ColoredRadio';
import { Toggle } from '@/kit/Toggle';
import type { AlertColor } from './readSharedAlert';
import { translate } from './sharedAlerts.texts';

/**
 * The order of the keys is the order of the radios: blue, green, yellow, red. `satisfies` makes a
 * colour without a text a type error, and `as const` keeps the text keys literal for `translate`.
 */
const COLORS = {
  'light-blue': 'SHARED_ALERTS.BLUE',
  online: 'SHARED_ALERTS.GREEN',
  favourites: 'SHARED_ALERTS.YELLOW',
  offline: 'SHARED_ALERTS.RED',
} as const satisfies Record<AlertColor, string>;

interface Edited<Value> {
  value: Value;
  onChange: (value: Value) => void;
}

interface AlertLookProps {
  color: Edited<AlertColor>;
  isEnabled: Edited<boolean>;
}

/** The colour by which people find the alert, and whether it is on. */
export function AlertLook({ color, isEnabled }: AlertLookProps) {
  const names = Object.keys(COLORS) as AlertColor[];
  return (
    <>
      <div>
        <span id="tvx-alert-color">{translate('SHARED_ALERTS.COLOR')}</span>
        <fieldset aria-labelledby="tvx-alert-color">
          {names.map((name) => (
            <ColoredRadio
              key={name}
              color={name}
              value={color.value}
              aria-label={translate(COLORS[name])}
              onChange={() => color.onChange(name)}
            />
          ))}
        </fieldset>
      </div>
      <div>
        <label htmlFor="tvx-alert-on">{translate('SHARED_ALERTS.ALERT')}</label>
        <div>
          <Toggle
            id="tvx-alert-on"
            checked={isEnabled.value}
            onChange={({ target }) => isEnabled.onChange(target.checked)}
          />
          <span aria-hidden>{translate(isEnabled.value ? 'TEAM_ALERT.ON' : 'TEAM_ALERT.OFF')}</span>
        </div>
      </div>
    </>
  );
}

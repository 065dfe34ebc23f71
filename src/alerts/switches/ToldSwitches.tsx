/*
 * Draws a table of events with a switch for each way of telling. ToldSwitches picks the ways that
 * the user has and uses that one list for the headings and the cells, which keeps them aligned.
 * Each cell is a ToldSwitch with a write of its own, so one can be busy while the others stay
 * usable. The remaining props are the write options and go to every switch unchanged.
 */
import type { ReactNode } from 'react';
import { useWrite } from '@/api/useWrite';
import type { WriteOptions } from '@/api/write';
import { Toggle } from '@/kit/Toggle';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import { translate } from './switches.texts';
import './ToldSwitches.css';

/**
 * A medium that is missing counts as off.
 */
export type Told = Partial<Record<ContactType, boolean>>;

interface ToldRow {
  id: string;
  label: string;
  hint?: string | undefined;
  told: Told;
  /** What else can be done with it. */
  action?: ReactNode;
}

interface ToldSwitchesProps extends WriteOptions {
  /** What the rows are, such as "Network". */
  title: string;
  rows: readonly ToldRow[];
  /** A switch goes back when this is refused. */
  onSwitch: (id: string, medium: ContactType, isOn: boolean) => Promise<unknown>;
  disabled?: boolean | undefined;
}

/**
 * Needs an entry for each medium in the list below, for the headings and for the spoken label of
 * each switch.
 */
const titles = { email: 'ALERTS.BY_EMAIL', mobile: 'ALERTS.IN_APP' } as const;

/** A row for each event, with a switch for e-mail and one for the app. Each is saved at once. */
export function ToldSwitches({ title, rows, onSwitch, disabled, ...options }: ToldSwitchesProps) {
  // Read live, so the column follows the user's rules. A missing rule counts as no app, and then a
  // row's mobile value is not shown, even when it is on.
  const hasApp = useLive(() =>
    Boolean(inject('userService').getUser().presentationRules.can_have_mobile_app),
  );
  const media: ContactType[] = hasApp ? ['email', 'mobile'] : ['email'];
  return (
    <table className="tvx-told">
      <thead>
        <tr>
          <th scope="col">{title}</th>
          {media.map((medium) => (
            <th key={medium} scope="col">
              {translate(titles[medium])}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map(({ id, label, hint, told, action }) => (
          <tr key={id}>
            <th scope="row">
              {label}
              {action}
              {hint && <small>{hint}</small>}
            </th>
            {media.map((medium) => (
              <td key={medium}>
                <ToldSwitch
                  label={`${label}: ${translate(titles[medium])}`}
                  isOn={Boolean(told[medium])}
                  onChange={(isOn) => onSwitch(id, medium, isOn)}
                  disabled={disabled}
                  {...options}
                />
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

interface ToldSwitchProps extends WriteOptions {
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => Promise<unknown>;
  disabled: boolean | undefined;
}

/**
 * A component of its own because useWrite is a hook and cannot be called inside the loops over
 * rows and media.
 */
function ToldSwitch({ label, isOn, onChange, disabled, ...options }: ToldSwitchProps) {
  // What is wanted goes before isOn. It takes ?? for that: a wanted false must show as off and not
  // fall back to isOn.
  const { run, isBusy, wanted } = useWrite(onChange, options);
  return (
    <Toggle
      aria-label={label}
      checked={wanted ?? isOn}
      loading={isBusy}
      disabled={disabled}
      onChange={({ target }) => void run(target.checked)}
    />
  );
}

/*
 * Holds the two kinds of control that a shared alert offers: a switch, and a button that applies
 * or removes it. Both hand the caller's promise-returning function to `useWrite` and draw
 * themselves from what it gives back, so the caller supplies only the write and the texts.
 */
import { useWrite } from '@/api/useWrite';
import { Button, type ButtonProps } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { Toggle } from '@/kit/Toggle';
import { explainDeleted } from './explainDeleted';
import { translate } from './sharedAlerts.texts';

interface AlertSwitchProps {
  titleId: string;
  isEnabled: boolean;
  onChange: (isEnabled: boolean) => Promise<unknown>;
}

/** Shows what was chosen while it is asked and saved, then what the service knows. */
export function AlertSwitch({ titleId, isEnabled, onChange }: AlertSwitchProps) {
  // `wanted` falls back to `isEnabled` whenever `useWrite` has no value for it. Label and toggle
  // both read `wanted`, so they cannot disagree.
  const { run, wanted = isEnabled } = useWrite(onChange, {
    failed: 'TEAM_ALERT.NOT_SWITCHED',
    explains: explainDeleted,
  });
  return (
    <>
      <Label size="light" color="medium-gray" aria-hidden>
        {translate(wanted ? 'TEAM_ALERT.ON' : 'TEAM_ALERT.OFF')}
      </Label>
      <Toggle
        aria-labelledby={titleId}
        checked={wanted}
        onChange={({ target }) => void run(target.checked)}
      />
    </>
  );
}

interface BindButtonProps extends Pick<ButtonProps, 'variant'> {
  title: string;
  /**
   * The same key gives the visible text and the start of the `aria-label`, which adds the title
   * because several alerts can show the same button.
   */
  text: 'TEAM_ALERT.APPLY' | 'TEAM_ALERT.REMOVE';
  bind: () => Promise<unknown>;
}

export function BindButton({ title, text, bind, variant }: BindButtonProps) {
  const { run, isBusy } = useWrite(bind, { failed: 'TEAM_ALERT.NOT_CHANGED' });
  return (
    <Button
      type="option"
      height="small"
      variant={variant}
      loading={isBusy}
      aria-label={`${translate(text)}: ${title}`}
      onClick={() => void run()}
    >
      {translate(text)}
    </Button>
  );
}

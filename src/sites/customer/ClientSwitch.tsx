/*
 * A toggle that writes its new state at once and shows the wanted position, where there is one,
 * instead of the known value.
 */
import './customer.texts';
import { useWrite } from '@/api/useWrite';
import { Toggle } from '@/kit/Toggle';

interface ClientSwitchProps {
  label: string;
  /** Undefined where the device can't do it. */
  value: boolean | undefined;
  onChange: (value: boolean) => Promise<unknown>;
}

export function ClientSwitch({ label, value, onChange }: ClientSwitchProps) {
  const { run, isBusy, wanted } = useWrite(onChange, {
    failed: 'CUSTOMER_MANAGEMENT.DEVICES.NOT_CHANGED',
  });
  // Must stay below useWrite: React needs the same hooks in each render, even if the value becomes
  // undefined later.
  if (value === undefined) return '–';
  return (
    <Toggle
      aria-label={label}
      checked={wanted ?? value}
      loading={isBusy}
      onChange={({ target }) => void run(target.checked)}
    />
  );
}

/*
 * Draws a single configuration as plain rows, unless it is empty or has too many lines; then a
 * notice or a download button takes its place.
 */
import { DiffList } from '@/components/differences/DiffList';
import { plainRows } from '@/components/differences/drawnRows';
import { unixLines } from '@/components/differences/unixLines';
import type { ConfigurationBackup } from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, tellingNameOf } from '../backedUpDevice';
import { Nothing } from './Nothing';
import { TooMuch } from './TooMuch';

/** Nobody reads more from the first line to the last. */
const MOST = 500;

interface WholeTextProps {
  device: BackedUpDevice;
  backup: ConfigurationBackup;
  text: string;
}

/** One configuration, with nothing to compare it with. */
export function WholeText({ device, backup, text }: WholeTextProps) {
  // Splitting an empty text still gives one line, so it needs a test of its own.
  if (text === '') {
    return <Nothing title="DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.EMPTY" />;
  }
  // A line feed at the end counts as one more line: 499 ended lines make 500 pieces and are drawn,
  // 500 make 501 and are not.
  if (text.split('\n').length > MOST) {
    return (
      <TooMuch
        title="DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TOO_LONG"
        device={device}
        backups={[backup]}
      />
    );
  }
  return (
    <DiffList
      name={tellingNameOf(backup, device)}
      rows={plainRows(unixLines(text))}
      question={`${device.deviceId} ${backup.timestamp}`}
    />
  );
}

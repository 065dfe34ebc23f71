/*
 * Sums up a partial restore in one sentence and keeps the refused commands behind a link.
 */
import { useState } from 'react';
import { Label } from '@/kit/Label';
import { translate } from './backups.texts';
import { refusedText } from './refusedText';
import './RefusedCommands.css';

/** How many commands a device refused; which ones, and why, shows on demand. */
export function RefusedCommands({ commands }: { commands: readonly string[] }) {
  // Goes from closed to open and not back: the link disappears once the text shows.
  const [isOpen, setOpen] = useState(false);
  // Without any text there is no link, so the box can't be opened empty.
  const text = refusedText(commands);
  // The list itself is passed as errors, because the text counts its entries.
  return (
    <div data-testid="partially-restored-popup" className="tvx-refused-commands">
      <b data-testid="restore-config-name">
        {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.SUBTITLE', {
          errors: commands,
        })}
      </b>
      {text && !isOpen && (
        <Label isLink onClick={() => setOpen(true)}>
          {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.SHOW_ERRORS')}
        </Label>
      )}
      {isOpen && <pre>{text}</pre>}
    </div>
  );
}

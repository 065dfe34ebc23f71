/*
 * Shows a placeholder with a download button for each backup it is given, in place of a text that
 * isn't drawn. A click hands downloadBackup the lifetime signal taken here, which it checks before
 * it saves.
 */
import { Button } from '@/kit/Button';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { useLifetime } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import type { ConfigurationBackup } from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, tellingNameOf } from '../backedUpDevice';
import { translate } from '../backups.texts';
import { downloadBackup } from '../downloadBackup';

interface TooMuchProps {
  title: TextKey;
  device: BackedUpDevice;
  /**
   * Timestamps must differ within this list, since they are the keys of the buttons.
   */
  backups: readonly ConfigurationBackup[];
  /**
   * Applies to each backup listed; left out, only the running configurations are saved.
   */
  withStartup?: boolean;
}

/** What no screen shows can be downloaded. */
export function TooMuch({ title, device, backups, withStartup = false }: TooMuchProps) {
  const lifetime = useLifetime();
  return (
    <Placeholder iconName="download" title={translate(title)} className="tvx-compare__waiting">
      {backups.map((backup) => (
        <Button
          key={backup.timestamp}
          leftIcon={<SvgIcon iconName="download" />}
          onClick={() => downloadBackup(device, backup, { withStartup, lifetime })}
        >
          {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.DOWNLOAD', {
            name: tellingNameOf(backup, device),
          })}
        </Button>
      ))}
    </Placeholder>
  );
}

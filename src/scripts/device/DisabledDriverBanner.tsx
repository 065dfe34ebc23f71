/*
 * Tells that a script has stopped and, unless isCollaborated is set, offers to start it again. The
 * button leads through retry: credentials are asked for where this device needs them, then
 * startAgain gets them together with the association. While that runs, a loading box takes the
 * banner's place.
 */
import { useWrite } from '@/api/useWrite';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import type { DriverAssociation } from '../associations/driverAssociation';
import { needsCredentials } from '../scriptAccess';
import { translate } from '../scripts.texts';
import { askForCredentials } from '../setup/askForCredentials';
import { deviceReadings } from './readings/deviceReadings';
import { scriptsOnDevice } from './scriptsOnDevice';
import { startAgain, tellFailedRun } from './startAgain';

interface DisabledDriverBannerProps {
  siteId: number;
  driver: Pick<CustomDriver, 'id' | 'credentials_required'>;
  association: DriverAssociation;
  isCollaborated: boolean;
}

/** What to do about a script that has stopped. */
export function DisabledDriverBanner(props: DisabledDriverBannerProps) {
  const { siteId, driver, association, isCollaborated } = props;
  const { deviceId } = useDeviceHost();
  const mustAsk = useDevice((device) => needsCredentials(driver, device));
  // A start touches both what the script reads and whether it runs, hence the two entries in
  // renews.
  const starting = useWrite(startAgain, {
    failed: 'SCRIPTS.NOT_STARTED',
    explains: tellFailedRun,
    renews: [deviceReadings, scriptsOnDevice],
  });

  async function retry(): Promise<void> {
    const credentials = mustAsk ? await askForCredentials() : undefined;
    // Missing credentials mean two things here: with mustAsk the question was cancelled and
    // nothing starts; without it none are needed and the start goes on.
    if (mustAsk && !credentials) return;
    await starting.run({ siteId, deviceId, association, credentials });
  }

  // With the button gone, a second click cannot start the script twice.
  if (starting.isBusy) return <LoadingBox loading center="both" width="100%" />;
  return (
    <MessageBanner
      variant="negative"
      titleIconName="alert"
      titleText={translate('DEVICE.DETAILS.DRIVER.DISABLED_DRIVER.TITLE')}
      description={translate('DEVICE.DETAILS.DRIVER.DISABLED_DRIVER.SUBTITLE')}
      className="tvx-script-stopped"
    >
      {!isCollaborated && (
        <Button data-testid="retry-now" height="small" onClick={() => void retry()}>
          {translate('RETRY_NOW')}
        </Button>
      )}
    </MessageBanner>
  );
}

/*
 * Builds one row per device from the script associations in the store and the devices that the
 * device service knows. The two questions for running and stopped scripts fill the store; their
 * answers aren't read for the rows. They matter when there are no rows: then `Loaded` decides
 * between waiting, failure and the empty text. Rows that are already known are therefore shown
 * even while a question is open or has failed.
 */
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { onlineOrOffline } from '@/components/deviceStatus';
import { Loaded } from '@/components/Loaded';
import type { RootState } from '@/domain/core/store';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Card } from '@/kit/Card';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { customDriverAssociationsSelectors } from '../associations/associationsSelectors';
import { translate } from '../scripts.texts';
import { CustomDriversVariables } from './CustomDriversVariables';
import { DeviceVariablesViewItem } from './DeviceVariablesViewItem';
import { runningScripts, stoppedScripts } from './siteScripts';

/** The devices of the open site that use scripts; those with the most variables come first. */
export function ScriptDevices() {
  const siteId = useOpenSiteId();
  const running = useAnswer(runningScripts(siteId));
  const stopped = useAnswer(stoppedScripts(siteId));
  // Both halves are joined into one reply: it has an answer once both have one and has failed as
  // soon as either has. With one half missing, "no devices" could be untrue.
  const reply = {
    answer: running.answer && stopped.answer,
    hasFailed: running.hasFailed || stopped.hasFailed,
    askAgain() {
      running.askAgain();
      stopped.askAgain();
    },
  };
  const associations = useSelector((state: RootState) =>
    customDriverAssociationsSelectors.selectAll(state),
  );
  const devices = useLive(() => {
    const { getDevice } = inject('deviceService');
    // A device has an association for each of its scripts; the set makes one row of them. Two
    // scripts with 3 and 4 variables give a single row with 7.
    const ids = new Set(associations.map(({ device_id }) => device_id));
    const found = [...ids].flatMap((id) => {
      const device = getDevice(id);
      // The selector returns the associations of all sites in the store. This drops those of other
      // sites, and also those whose device isn't known, as `undefined` never equals a site id.
      if (device?.agent_id !== siteId) return [];
      const own = associations.filter(({ device_id }) => device_id === id);
      return [
        {
          id,
          siteId,
          name: device.enriched_name,
          icon: device.icon,
          status: onlineOrOffline(device),
          last_status_change: device.last_status_change,
          computed_location: device.computed_location,
          hasOwnLocation: Boolean(device.details?.room || device.details?.zone),
          variables: own.reduce((sum, one) => sum + (one.used_variables ?? 0), 0),
          stopped: own.filter(({ status }) => status === 'DISABLED').length,
        },
      ];
    });
    // Equal counts fall back to the name, so that their order doesn't depend on the store.
    return found.sort((a, b) => b.variables - a.variables || a.name.localeCompare(b.name));
  });
  return (
    <SettingsPage title={translate('SCRIPTS.ON_DEVICES')}>
      <div>
        <CustomDriversVariables disableClick />
        {devices.length > 0 ? (
          <Card Component="ul" flexDirection="column">
            {devices.map((device) => (
              <DeviceVariablesViewItem key={device.id} device={device} />
            ))}
          </Card>
        ) : (
          <Loaded reply={reply}>
            {() => (
              <Placeholder
                iconName="braces"
                title={translate('SCRIPTS.NO_DEVICES')}
                hint={translate('SCRIPTS.NO_DEVICES_HINT')}
              />
            )}
          </Loaded>
        )}
      </div>
    </SettingsPage>
  );
}

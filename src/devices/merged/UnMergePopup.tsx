/*
 * Confirms and carries out the split of a merged device. The popup sends the request and closes
 * with its outcome; unMergeDevice waits for that and, only after a success, reads the devices
 * anew, leaves the device's screen and tells the rest of the application to search again.
 */
import { useWrite } from '@/api/useWrite';
import type { Device } from '@/domain/devices/Device';
import { devicesRemoved } from '@/domain/devices/openSite/takeInDevices';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { Popup } from '@/kit/layers/Popup';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { rootScope } from '@/platform/rootScope';
import { unMergeDevices } from '@/requests/devices/mergedDevices';
import { leaveDevice } from '../actions/leaveDevice';
import type { DeviceHost } from '../detail/DeviceHost';
import { readDevicesAnew } from '../readDevicesAnew';
import { translate } from './merged.texts';

/**
 * Adds the event to the typed list of root events; the empty tuple says that it carries no
 * arguments.
 */
declare module '@/platform/rootScope' {
  interface RootEvents {
    performManageDeviceSearch: [];
  }
}

/** Asks first, then gives back the devices that were merged. */
export async function unMergeDevice(
  { id, agent_id: agentId }: Device,
  host: DeviceHost,
): Promise<void> {
  // The layer supplies show and onCloseClick; closed settles with what onCloseClick was given.
  const { closed } = openLayer(UnMergePopup, { agentId, deviceId: id });
  // Cancelling gives undefined and a failed split a falsy value, so both end here and the device's
  // screen stays as it was.
  if (!(await closed)) return;
  // Read before leaving, so that the list which is returned to can already hold the devices that
  // came back.
  await readDevicesAnew('MERGE_DEVICES.UN_GROUPING');
  leaveDevice(id, host, { isReplaced: true });
  rootScope.$broadcast('performManageDeviceSearch');
}

interface UnMergePopupProps extends OpenedProps {
  agentId: number;
  deviceId: number;
  /** Called with true once the device was split. */
  onCloseClick(isSplit?: boolean): void;
}

function UnMergePopup({ agentId, deviceId, show, onCloseClick }: UnMergePopupProps) {
  // Takes no argument at run, as both ids are fixed for as long as the popup is open.
  const split = useWrite(() => unMergeDevices({ agentId, deviceId }), {
    failed: 'MERGE_DEVICES.UN_GROUP.FAILED',
    tracks: ['UNGROUP_DEVICE_INTERFACES'],
  });

  async function run() {
    const isSplit = await split.run();
    // The merged device is gone from the service by now. Taking it out before the popup closes
    // keeps it from standing beside its own interfaces.
    if (isSplit) devicesRemoved([deviceId]);
    onCloseClick(isSplit);
  }
  // onCloseClick is wrapped so that nothing the popup might pass, such as a click event, is taken
  // for isSplit and read as a success.
  return (
    <Popup.Config
      show={show}
      onCloseClick={() => onCloseClick()}
      variant="positive"
      icon="unmerge"
      data-testid="confirmUnMergePopup"
      title={translate('MERGE_DEVICES.UN_GROUP.TITLE')}
      primaryButton={
        <Button data-testid="unMergeDeviceButton" loading={split.isBusy} onClick={() => void run()}>
          {translate('MERGE_DEVICES.UN_GROUP.YES_UNGROUP')}
        </Button>
      }
    >
      <Box flexDirection="column">
        <span>{translate('MERGE_DEVICES.UN_GROUP.MESSAGE_1')}</span>
        <span>{translate('MERGE_DEVICES.UN_GROUP.MESSAGE_2')}</span>
        <Box mt="md" display="block">
          <UserGuideLink
            intro={translate('LEARN_MORE_ON')}
            link={translate('MERGE_DEVICES.GUIDE_LINK')}
            text={translate('HELP_GUIDE')}
          />
        </Box>
      </Box>
    </Popup.Config>
  );
}

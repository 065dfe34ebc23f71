/*
 * Shows what a device's system page has to say when nothing was read. It takes device and site
 * from the surrounding host and asks whether management was unlocked there recently. If so, it
 * shows that reading is under way, otherwise a placeholder with a link to the user guide.
 */
import { LoadingBox } from '@/kit/LoadingBox';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { Placeholder } from '@/kit/Placeholder';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { useOsManagementRecentlyUnlocked } from './osManagementMemo';
import { translate } from './system.texts';

/** A device that was unlocked only now is still being read; after that there is nothing to find. */
export function NothingRead() {
  const { deviceId } = useDeviceHost();
  // 0 stands in while no site is known, because the hook below is called on every render and needs
  // a number.
  const siteId = useDevice(({ agent_id }) => agent_id) ?? 0;
  if (useOsManagementRecentlyUnlocked(siteId, deviceId)) return <ReadingSystem />;
  return (
    <Placeholder
      iconName="search"
      title={translate('OS_INFORMATION.NO_DATA')}
      hint={
        <UserGuideLink
          intro={translate('LEARN_MORE_ON')}
          link={translate('OS_INFORMATION.GUIDE_LINK')}
          text={translate('USER_GUIDE')}
        />
      }
    />
  );
}

/**
 * Has no end of its own: it keeps loading until whoever renders it shows something else.
 */
export const ReadingSystem = () => (
  <LoadingBox
    loading
    justifyContent="center"
    p="lg"
    bottomText={
      <>
        <b>{translate('OS_INFORMATION.RETRIEVING_INFO')}</b>
        <br />
        {translate('OS_INFORMATION.OPERATION_LAST_FEW_MINUTES')}
      </>
    }
  />
);

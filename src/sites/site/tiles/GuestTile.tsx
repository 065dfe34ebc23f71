/*
 * Draws a tile that names who granted the access to the current site, and leads to the screen
 * where a guest manages it.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** For somebody who works on a site of another account. */
export function GuestTile() {
  // Without a site, an access right or a granting user this is undefined, and both texts stay
  // empty.
  const owner = useLive(
    () => inject('agentService').getCurrentAgent()?.access_right?.granting_user?.name,
  );
  return (
    <DashboardNavTile
      icon="team"
      tileTitle={translate('SITE.YOUR_ACCESS')}
      tileInfo={owner && translate('SITE.GUEST')}
      tileSubtitle={owner && translate('SITE.SHARED_BY', { owner })}
      navigationState="app.agent.collaboration_guest_manage"
    />
  );
}

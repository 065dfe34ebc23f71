import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { TvxDashboardNavTile } from './TvxDashboardNavTile';

/** For somebody who works on a site of another account. */
export function GuestTile() {
  const owner = useLive(
    () => inject('agentService').getCurrentAgent()?.access_right?.granting_user?.name,
  );
  return (
    <TvxDashboardNavTile
      icon="team"
      tileTitle={translate('SITE.YOUR_ACCESS')}
      tileInfo={owner && translate('SITE.GUEST')}
      tileSubtitle={owner && translate('SITE.SHARED_BY', { owner })}
      navigationState="app.agent.collaboration_guest_manage"
    />
  );
}

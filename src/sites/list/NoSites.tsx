import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { translate } from '../sites.texts';
import { AddSiteButton } from './AddSiteButton';

/** For an account without a site. The company of a team member may have many. */
export function NoSites() {
  const isMember = inject('userService').getUser().isMinion();
  return (
    <Placeholder
      role="status"
      iconName="site-explorer"
      title={translate('SITES.EMPTY')}
      hint={translate(isMember ? 'SITES.EMPTY_HINT_TEAM' : 'SITES.EMPTY_HINT')}
    >
      <AddSiteButton />
    </Placeholder>
  );
}

/*
 * Tells a guest whose site is open and offers to leave it; for other sites a placeholder stands
 * instead. The open site is read live from agentService, so the screen follows when it changes.
 * The button hands the id to leaveSite, which asks before anything is sent and leads home
 * afterwards.
 */
import { PathHeader } from '@/components/header/PathHeader';
import { Button } from '@/kit/Button';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate as translatePeople } from '../../people/people.labels.texts';
import { translate as translateLabel } from '../sharing.labels.texts';
import { translate } from './guest.texts';
import { leaveSite } from './leaveSite';
import './guest.css';

/** For somebody who works on a site of another account. */
export function GuestAccess() {
  const { siteId, owner, isGuest } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    // With no open site, or one without access_right, both values are undefined and isGuest
    // becomes false.
    const { status, granting_user } = site?.access_right ?? {};
    // Only "GRANTED" makes a guest; a site with the status "PROPOSED" shows the placeholder.
    return { siteId: site?.id, owner: granting_user?.name, isGuest: status === 'GRANTED' };
  });
  return (
    <div className="tvx-guest-screen">
      <PathHeader
        path={[{ to: 'app.agent.activityLog', label: translatePeople('SITE.PEOPLE') }]}
        title={translateLabel('SHARING.YOUR_ACCESS')}
      >
        {isGuest && owner && <p>{translate('SHARING.SHARED_BY', { owner })}</p>}
        {isGuest && <p>{translate('SHARING.AS_GUEST')}</p>}
      </PathHeader>
      {isGuest ? (
        <Button variant="negative" onClick={() => siteId && void leaveSite(siteId)}>
          {translate('SHARING.LEAVE')}
        </Button>
      ) : (
        <Placeholder iconName="team" title={translate('SHARING.OWN_SITE')} />
      )}
    </div>
  );
}

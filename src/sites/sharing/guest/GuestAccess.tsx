import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate as translateLabel } from '../sharing.labels.texts';
import { translate } from './guest.texts';
import { leaveSite } from './leaveSite';
import './guest.css';

/** For somebody who works on a site of another account. */
export function GuestAccess() {
  const { siteId, owner } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return { siteId: site?.id, owner: site?.access_right?.granting_user?.name };
  });
  return (
    <div className="tvx-guest-screen">
      <TitledCard title={translateLabel('SHARING.YOUR_ACCESS')}>
        {owner && <p>{translate('SHARING.SHARED_BY', { owner })}</p>}
        <p>{translate('SHARING.AS_GUEST')}</p>
        <Button variant="negative" onClick={() => siteId && void leaveSite(siteId)}>
          {translate('SHARING.LEAVE')}
        </Button>
      </TitledCard>
    </div>
  );
}

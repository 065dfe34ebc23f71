import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { translate } from './info.texts';
import { NetworkFacts } from './NetworkFacts';
import { networkInfo } from './networkInfoQuestion';

interface NetworkInfoProps {
  siteId: number;
  /** Shows the interfaces of the collector, too. */
  withInterfaces: boolean;
}

/** The line to the Internet and the network behind it, as the collector of the site sees them. */
export function NetworkInfo({ siteId, withInterfaces }: NetworkInfoProps) {
  const [isJustCreated] = useState(() =>
    Boolean(inject('agentService').getCurrentAgent()?.isJustCreated()),
  );
  const reply = useAnswer(networkInfo(siteId));
  if (isJustCreated && !reply.answer)
    return (
      <Placeholder
        iconName="internet"
        title={translate('NETWORK_INFO.JUST_CREATED')}
        hint={translate('NETWORK_INFO.JUST_CREATED_HINT')}
      />
    );
  return (
    <Loaded reply={reply}>
      {(info) => <NetworkFacts siteId={siteId} info={info} withInterfaces={withInterfaces} />}
    </Loaded>
  );
}

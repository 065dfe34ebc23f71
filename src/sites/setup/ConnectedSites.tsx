import { StateLink } from '@/components/StateLink';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { translate } from './setup.texts';

interface ConnectedSitesProps {
  sites: readonly { id: number; name: string }[];
  onOpen: () => void;
}

/** Sites that have come while somebody sets one up. Whose they are nobody knows, so the set-up goes on. */
export function ConnectedSites({ sites, onOpen }: ConnectedSitesProps) {
  return (
    <div role="status" className="tvx-setup-modal__sites">
      {sites.map(({ id, name }) => (
        <MessageBanner
          key={id}
          variant="success"
          titleIconName="tick"
          titleText={translate('AGENT_SETUP_LAUNCHER.CONNECTED', { site: name })}
          titleTextThreshold={Number.POSITIVE_INFINITY}
        >
          <StateLink to="app.agent" params={{ agentId: id }} onFollow={onOpen}>
            {translate('AGENT_SETUP_LAUNCHER.OPEN_SITE')}
          </StateLink>
        </MessageBanner>
      ))}
    </div>
  );
}

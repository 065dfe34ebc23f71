/*
 * Shows a warning with a link to the devices when a site has stopped scripts, and nothing
 * otherwise. `useStoppedCount` both asks for the associations and counts those in the store, so
 * the banner comes and goes as the store changes.
 */
import { StateLink } from '@/components/StateLink';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { translate } from '../scripts.texts';
import { SCRIPT_DEVICES } from './scriptUsageLink';
import { useStoppedCount } from './siteScripts';

/** Tells that scripts of a site have stopped, and leads to their devices. */
export function FailedScriptsBanner({ agentId }: { agentId: number }) {
  const count = useStoppedCount(agentId);
  if (count === 0) return null;
  return (
    <MessageBanner
      variant="negative"
      titleIconName="alert"
      titleText={translate('CUSTOM_DRIVERS.FAILED_DRIVER.TITLE', { count })}
    >
      <p>
        {translate('REVIEW')}{' '}
        <StateLink to={SCRIPT_DEVICES} params={{ agentId }}>
          {translate('HERE').toLowerCase()}
        </StateLink>
      </p>
    </MessageBanner>
  );
}

import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { LoadingBox } from '@/kit/LoadingBox';
import { externalBrowser } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { Pulse } from '../Pulse';
import { backToSites } from './backToSites';
import { translate } from './discovery.texts';

/** The address carries who is signed in: it goes to the collector that answered, nowhere else. */
function configureAnAgent(page: string): void {
  const address = `${inject('utilsService').getAgentSSOUrl(page)}&mobile=true`;
  externalBrowser.openUrl(address, false, {}, backToSites);
}

/** The collector that answered; until then, that it is searched. */
export function CollectorSearch({ found }: { found: string | undefined }) {
  if (!found) {
    return <LoadingBox loading center="both" bottomText={translate('AGENT_DISCOVERY.SEARCHING')} />;
  }
  return (
    <Card flexDirection="column" gap="md" p="lg" role="status">
      <div className="tvx-discovery__found">
        <Pulse />
        <div>
          <h2>{translate('AGENT_DISCOVERY.FOUND')}</h2>
          <p>{new URL(found).host}</p>
        </div>
      </div>
      <p>{translate('AGENT_DISCOVERY.CONFIGURE_MESSAGE')}</p>
      <Button variant="positive" width="grow" onClick={() => configureAnAgent(found)}>
        {translate('AGENT_DISCOVERY.CONFIGURE')}
      </Button>
    </Card>
  );
}

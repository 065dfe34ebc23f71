/*
 * Shows one link on a page of its own, with the id taken from the route; the panel is drawn only
 * once the site's topology has been answered, as it does not ask for it itself.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { LinkPanel } from './LinkPanel';
import { translate } from './map.labels.texts';
import { PageBelowMap } from './PageBelowMap';
import { siteTopology } from './siteTopology';

export function LinkScreen() {
  const { link } = useCurrentStateAndParams().params;
  const topology = useAnswer(siteTopology(useOpenSiteId()));
  return (
    <PageBelowMap title={translate('NETWORK_TOPOLOGY.LINK')}>
      <Loaded reply={topology}>{() => <LinkPanel link={link} />}</Loaded>
    </PageBelowMap>
  );
}

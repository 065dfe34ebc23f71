/*
 * Shows the network info of the open site on a page below the map.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { PageBelowMap } from '../../map/PageBelowMap';
import { translate } from '../tools.labels.texts';
import { NetworkInfo } from './NetworkInfo';

/** Where the Internet on the network map leads. */
export function NetworkInfoScreen() {
  const siteId = useOpenSiteId();
  // The interfaces show unless display_interface_info is exactly false, so a missing parameter
  // shows them.
  const { params } = useCurrentStateAndParams();
  return (
    <PageBelowMap title={translate('TOOLS.NETWORK_INFO')}>
      <NetworkInfo siteId={siteId} withInterfaces={params.display_interface_info !== false} />
    </PageBelowMap>
  );
}

import { useCurrentStateAndParams } from '@uirouter/react';
import { Breadcrumbs } from '@/components/Breadcrumbs';
import { LinkPanel } from './LinkPanel';
import { translate } from './map.labels.texts';

/** A link of the map where there is no room for a panel beside it. */
export function LinkScreen() {
  const { link } = useCurrentStateAndParams().params;
  const map = { label: translate('NETWORK_TOPOLOGY.TITLE'), to: 'app.agent.network_topology' };
  return (
    <>
      <Breadcrumbs path={[map]} current={translate('NETWORK_TOPOLOGY.LINK')} />
      <LinkPanel link={link} />
    </>
  );
}

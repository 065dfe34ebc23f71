/*
 * Shows the screen for adding a site, which in the phone application can also search the network
 * for a waiting collector. The search runs only when the route asks for it, and its result goes
 * through found to CollectorSearch and to the wording of the install button. Returning to the
 * application from the collector's own page leads back to the sites.
 */
import { useEffect, useState } from 'react';
import { Breadcrumbs } from '@/components/Breadcrumbs';
import { StripPlace } from '@/components/ScreenStrip';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { isNativeApp } from '@/platform/platformDetector';
import '../../sites.labels.texts';
import '../setup.labels.texts';
import { wayBackToSites } from '../../site/wayBack';
import { backToSites } from './backToSites';
import { CollectorSearch } from './CollectorSearch';
import { DownloadTips } from './DownloadTips';
import { translate } from './discovery.texts';
import { findCollector } from './findCollector';
import './AgentDiscovery.css';

/**
 * The phone application gets the tips in a layer, as the collector has to go on another machine;
 * elsewhere the portal opens.
 */
function downloadTarvexAgent(): void {
  if (isNativeApp()) openLayer(DownloadTips, {});
  else inject('utilsService').openPortalSSO('TARVEX_SOFTWARE');
}

/** The phone application finds the collector of a new site on the network that both are on. */
export function AgentDiscovery() {
  // Passed as an initializer, so it runs on the first render alone and the breadcrumb keeps its
  // target while the screen is open.
  const [wayBack] = useState(wayBackToSites);
  const isOnPhone = isNativeApp();
  // Needs the boolean true: a parameter holding the text "true" starts no search.
  const isSearching = isOnPhone && inject('router').globals.params.searching === true;
  const lifetime = useLifetime();
  const [found, setFound] = useState<string>();

  useEffect(() => {
    // The search rejects when the screen closes and its lifetime ends. That is no error to show,
    // so the empty handler keeps it from surfacing as an unhandled rejection.
    if (isSearching) findCollector(lifetime).then(setFound, () => {});
  }, [isSearching, lifetime]);

  useEffect(() => {
    if (!isOnPhone) return;
    // Somebody was on the collector's page meanwhile.
    document.addEventListener('resume', backToSites);
    // Removal needs the very function that was added. A listener left behind would pull people to
    // the sites from whatever screen they resume on.
    return () => document.removeEventListener('resume', backToSites);
  }, [isOnPhone]);

  return (
    <>
      <header className="tvx-discovery__header">
        <Breadcrumbs
          path={wayBack ? [{ ...wayBack, label: translate('SITES.TITLE') }] : []}
          current={translate('AGENT_DISCOVERY.TITLE')}
        />
        <div>
          <h1>{translate('AGENT_DISCOVERY.TITLE')}</h1>
          {isSearching && <p>{translate('AGENT_DISCOVERY.WHERE')}</p>}
        </div>
      </header>
      <StripPlace />
      <div className="tvx-discovery">
        {isSearching && <CollectorSearch found={found} />}
        <section>
          {found && <h2>{translate('AGENT_DISCOVERY.NOT_EXPECTED')}</h2>}
          <button type="button" className="tvx-discovery__install" onClick={downloadTarvexAgent}>
            <SvgIcon iconName="download" />
            <span>
              <strong>{translate('AGENT_DISCOVERY.INSTALL', { found })}</strong>
              <small>{translate('AGENT_DISCOVERY.INSTALL_HINT')}</small>
            </span>
            <SvgIcon iconName="chevron-right" />
          </button>
        </section>
      </div>
    </>
  );
}

/*
 * Puts the security screen together from the header, the list of kinds and the findings of one
 * kind, or the alerts instead of the last two. The router state names the kind and the tab
 * parameter names the half. On a wide window list and findings stand side by side; on a narrow one
 * either the list or the chosen kind is shown.
 */
import { useCurrentStateAndParams, useRouter } from '@uirouter/react';
import { useEffect } from 'react';
import { NetworkAlerts } from '@/alerts/site/NetworkAlerts';
import { StripPlace } from '@/components/ScreenStrip';
import { StateLink } from '@/components/StateLink';
import { useMediaQuery } from '@/components/useMediaQuery';
import { showsAlerts } from '@/devices/detail/deviceRights';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { FindingsOfKind } from './FindingsOfKind';
import { securityKinds } from './findingKinds';
import { NewDevices } from './NewDevices';
import { SecurityHeader } from './SecurityHeader';
import { SecurityKinds } from './SecurityKinds';
import { translate } from './security.texts';
import './SecurityScreen.css';

const SCREEN = 'app.agent.security';

/** What the scans of the open site have found, by kind, and who is told of it. */
export function SecurityScreen() {
  const siteId = useOpenSiteId();
  const { state, params } = useCurrentStateAndParams();
  const isNarrow = useMediaQuery('(max-width: 999px)');
  // Undefined on the bare state, where the address names no kind.
  const chosen = securityKinds.find(({ kind }) => state.name === `${SCREEN}.${kind}`)?.kind;
  // A wide window needs something beside the list, so open ports fill in. A narrow one goes by the
  // choice itself and shows the list until there is one.
  const kind = chosen ?? 'open_ports';
  // The right is checked along with the tab, so an address with "alerts" falls back to the status
  // for people without it.
  const hasAlerts = useLive(showsAlerts);
  useEndOfWatch();

  return (
    <div className="tvx-security">
      <SecurityHeader kind={isNarrow ? chosen : undefined} />
      <StripPlace />
      {hasAlerts && params.tab === 'alerts' ? (
        <div className="tvx-security__alerts">
          <NetworkAlerts events={['new-device', 'new-security-issue']} />
          <StateLink to="app.agent.alerts">{translate('SECURITY.ALL_ALERTS')}</StateLink>
        </div>
      ) : (
        <div className="tvx-security__status">
          {!(isNarrow && chosen) && (
            <SecurityKinds siteId={siteId} selected={isNarrow ? undefined : kind} />
          )}
          {!(isNarrow && !chosen) &&
            (kind === 'device_discovery' ? (
              <NewDevices siteId={siteId} />
            ) : (
              <FindingsOfKind siteId={siteId} kind={kind} />
            ))}
        </div>
      )}
    </div>
  );
}

/** Nobody looks at a running scan any more once the person is elsewhere. */
function useEndOfWatch(): void {
  const { globals } = useRouter();
  useEffect(
    () => () => {
      // Read on leaving and not before, as the router's current state then tells where the person
      // has gone. From one kind to another the name still starts with the prefix and the timers
      // live on; at "app.agent.alerts" they are cleared.
      if (!globals.current.name?.startsWith(SCREEN)) inject('securityService').clearTimeouts();
    },
    [globals],
  );
}

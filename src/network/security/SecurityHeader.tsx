/*
 * Draws the top of the security screen: breadcrumbs, title and the tabs for status and alerts. The
 * given kind decides how deep the breadcrumbs go, and the tab parameter of the router decides
 * which tab is marked. The header keeps no state, as each tab is a link that changes that
 * parameter.
 */
import './security.labels.texts';
import '@/sites/site/SiteTabs.css';
import { useCurrentStateAndParams } from '@uirouter/react';
import { Breadcrumbs } from '@/components/Breadcrumbs';
import { StateLink } from '@/components/StateLink';
import { showsAlerts } from '@/devices/detail/deviceRights';
import { classNames } from '@/kit/htmlEnhancer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { type SecurityKind, securityKinds } from './findingKinds';
import { translate } from './security.texts';

const SCREEN = 'app.agent.security';

/** The way up, and the two halves of the screen. */
export function SecurityHeader({ kind }: { kind: SecurityKind | undefined }) {
  const { params } = useCurrentStateAndParams();
  const { siteName, hasAlerts } = useLive(() => ({
    siteName: inject('agentService').getCurrentAgent()?.display_name ?? '',
    hasAlerts: showsAlerts(),
  }));
  // Without a kind the label is undefined. The screen's own title is then both the heading and the
  // last breadcrumb, and the link back to the screen is dropped, as it would point to itself.
  const label = securityKinds.find((one) => one.kind === kind)?.label;
  const title = translate('SECURITY.TITLE');
  // The empty string is the status tab, which is there for everybody; the alerts tab depends on
  // the right to see alerts.
  const tabs = [
    { tab: '', label: translate('SECURITY.STATUS') },
    ...(hasAlerts ? [{ tab: 'alerts', label: translate('SECURITY.ALERTS') }] : []),
  ];
  // Looked up among the tabs on offer and not taken from the address. With "alerts" in the address
  // but no right to it, the status tab is marked, which matches what the screen shows then.
  const openTab = tabs.find(({ tab }) => tab === params.tab)?.tab ?? '';
  return (
    <header className="tvx-security-header">
      <Breadcrumbs
        path={[
          { to: 'app.agent', label: siteName },
          ...(label ? [{ to: SCREEN, params: { tab: '' }, label: title }] : []),
        ]}
        current={label ? translate(label) : title}
      />
      <h1>{label ? translate(label) : title}</h1>
      <nav className="tvx-site-tabs" aria-label={translate('SECURITY.TABS')}>
        {tabs.map(({ tab, label }) => {
          const isOpen = tab === openTab;
          return (
            <StateLink
              key={tab}
              to={SCREEN}
              params={{ tab }}
              isExact
              className={classNames('tvx-site-tabs__tab', isOpen && 'tvx-site-tabs__tab--open')}
            >
              {label}
            </StateLink>
          );
        })}
      </nav>
    </header>
  );
}

import { useCurrentStateAndParams } from '@uirouter/react';
import { type CSSProperties, useEffect, useRef } from 'react';
import { StateLink } from '@/components/StateLink';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { translate } from './site.texts';
import { tabOrder } from './siteTab';
import './SiteTabs.css';

/** The screens of the open site. */
export function SiteTabs() {
  const canOpen = inject('canOpen');
  const tabs = slot('siteTabs')
    .filter(({ state, isOffered }) => canOpen(state) && isOffered?.() !== false)
    .sort((a, b) => placeOf(a.state) - placeOf(b.state));
  // Beside a panel there may be no room for all tabs: the chosen one scrolls into view.
  const strip = useRef<HTMLElement>(null);
  const { state: screen } = useCurrentStateAndParams();
  const ownTab = slot('states').find(({ name }) => name === screen.name)?.siteTab;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen has another tab
  useEffect(() => {
    const open = strip.current?.querySelector('[aria-current]');
    open?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }, [screen.name]);
  return (
    <nav
      ref={strip}
      className="tvx-site-tabs tvx-site-tabs--folds-on-phones"
      style={{ '--tvx-tabs-in-row': Math.ceil(tabs.length / 2) } as CSSProperties}
      aria-label={translate('SITE.SCREENS')}
    >
      {tabs.map(({ state, label }) => (
        <StateLink
          key={state}
          to={state}
          // All of the site's screens stand below its dashboard.
          isExact={state === 'app.agent'}
          isOpenElsewhere={state === ownTab}
          className="tvx-site-tabs__tab"
          activeClassName="tvx-site-tabs__tab--open"
        >
          {translate(label)}
        </StateLink>
      ))}
    </nav>
  );
}

const placeOf = (state: string): number =>
  tabOrder.includes(state) ? tabOrder.indexOf(state) : tabOrder.length;

import { UIView } from '@uirouter/react';
import { useEffect, useState } from 'react';
import { ProductName } from '@/components/ProductName';
import { StateLink } from '@/components/StateLink';
import { SvgIcon } from '@/kit/SvgIcon';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { TvxMessageBannerList } from '@/widgets/banners/TvxMessageBannerList';
import { TvxNotificationBanner } from '@/widgets/banners/TvxNotificationBanner';
import { canOpen } from './canOpen';
import { sideMenuStates } from './homeState';
import './AppFrame.css';

/** Everything a signed-in person sees: the menu at the side, the screen beside it. */
export function AppFrame() {
  const [isMenuOpen, setMenuOpen] = useState(false);
  const entries = useLive(visibleEntries);
  const username = useLive(() => inject('userService').getUserName() ?? '');

  useEffect(
    () => inject('router').transitionService.onSuccess({}, () => setMenuOpen(false)) as () => void,
    [],
  );

  return (
    <>
      <div className="tvx-frame">
        <header className="tvx-frame__top tvx-night">
          <button
            type="button"
            className="tvx-frame__menu-button"
            aria-label={translate('SHELL.MENU')}
            aria-expanded={isMenuOpen}
            onClick={() => setMenuOpen(!isMenuOpen)}
          >
            <SvgIcon iconName="menu" />
          </button>
          <ProductName />
        </header>
        <nav
          className={`tvx-night tvx-menu ${isMenuOpen ? 'tvx-menu--open' : ''}`}
          aria-label={translate('SHELL.MENU')}
        >
          <ProductName />
          <ul>
            {entries.map(({ state, label, icon }) => (
              <li key={state}>
                <StateLink
                  to={state}
                  className="tvx-menu__entry"
                  activeClassName="tvx-menu__entry--active"
                >
                  <SvgIcon iconName={icon} />
                  {translate(label)}
                </StateLink>
              </li>
            ))}
          </ul>
          <div className="tvx-menu__person">
            <span className="tvx-menu__initials" aria-hidden="true">
              {username.slice(0, 2).toUpperCase()}
            </span>
            <span className="tvx-menu__name" title={username}>
              {username}
            </span>
            <button
              type="button"
              className="tvx-menu__sign-out"
              aria-label={translate('SHELL.SIGN_OUT')}
              title={translate('SHELL.SIGN_OUT')}
              onClick={() => inject('userService').logout()}
            >
              <SvgIcon iconName="sign-out" />
            </button>
          </div>
        </nav>
        <main className="tvx-frame__screen">
          <UIView />
        </main>
      </div>
      <TvxMessageBannerList />
      <TvxNotificationBanner />
    </>
  );
}

const order = Object.values(sideMenuStates);

function visibleEntries() {
  return slot('menu')
    .filter(({ state }) => canOpen(state))
    .sort((a, b) => order.indexOf(a.state) - order.indexOf(b.state));
}

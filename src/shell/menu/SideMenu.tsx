/*
 * Draws the menu from the entries that useMenuEntries gives: the daily screens, the setup, the
 * help for the open screen and, at the foot, the person. Clicks on entries, the account's
 * included, go through select. It either stops the link and shows a notice, or lets the link go on
 * after it has dealt with the first site, tracked the click and told the parent.
 */
import type { MouseEvent } from 'react';
import { ProductName } from '@/components/ProductName';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { productName } from '@/platform/settings';
import { track } from '@/platform/track';
import { sideMenuStates } from '../homeState';
import { translate } from './menu.texts';
import type { MenuEntry } from './menuEntry';
import { SideMenuHelp } from './SideMenuHelp';
import { SideMenuItem } from './SideMenuItem';
import { SideMenuPerson } from './SideMenuPerson';
import { useFirstSiteLead } from './useFirstSiteLead';
import { useMenuEntries } from './useMenuEntries';
import './SideMenu.css';

interface SideMenuProps {
  /** "COMPACT" shows icons only. */
  mode: 'FULL' | 'COMPACT';
  /**
   * Called when an entry is followed, but not when a notice took the place of its screen.
   */
  onSelect?: () => void;
}

/** The way between the screens about all sites. */
export function SideMenu({ mode, onSelect }: SideMenuProps) {
  const { flags, entries, openState, open } = useMenuEntries();
  // The hook also acts without a click, from what is open now; the function it returns takes the
  // entry that was chosen.
  const leadToFirstSite = useFirstSiteLead(open);
  const isFull = mode === 'FULL';

  function select(entry: MenuEntry, event: MouseEvent) {
    // Asked at the click and not while drawing, so the entry looks the same in the phone app and
    // in a browser.
    if (entry.phoneNotice && isNativeApp()) {
      // The entry is a link: without this its screen would open behind the notice.
      event.preventDefault();
      const { title, subTitle, popupId } = entry.phoneNotice;
      inject('tvxPopup').alert({
        title: translate(title),
        subTitle: translate(subTitle),
        popupId,
      });
      return;
    }
    leadToFirstSite(entry);
    track('SIDEMENU_NAVIGATION', { state: entry.state });
    onSelect?.();
  }

  // Undefined as long as the account has no visible entry; the foot then shows the person without
  // a link.
  const account = entries.find(({ state }) => state === sideMenuStates.account);
  const daily = entries.filter(({ isSetup }) => !isSetup);
  // The account is taken out of this group only. It has to be marked as setup, or it would stand
  // among the daily entries and at the foot as well.
  const setup = entries.filter((entry) => entry.isSetup && entry !== account);
  // The state is the key, so no two entries of a group may lead to the same one.
  const list = (group: MenuEntry[]) => (
    <ul>
      {group.map((entry) => (
        <li key={entry.state}>
          <SideMenuItem
            entry={entry}
            isFolded={!isFull}
            onFollow={(event) => select(entry, event)}
          />
        </li>
      ))}
    </ul>
  );

  return (
    <nav
      className={classNames('tvx-night tvx-menu', !isFull && 'tvx-menu--compact')}
      aria-label={translate('SHELL.MENU')}
      data-testid="sideMenuContainer"
    >
      {flags.hasFullLogo && isFull ? (
        <ProductName />
      ) : (
        <SvgIcon
          iconName="menu-logo"
          size={4}
          className="tvx-menu__logo"
          aria-label={productName()}
        />
      )}
      <div className="tvx-menu__entries">
        {list(daily)}
        {setup.length > 0 && isFull && (
          <h2 className="tvx-menu__title">{translate('SIDEMENU.SETUP.MENU_TITLE')}</h2>
        )}
        {setup.length > 0 && list(setup)}
        <div className="tvx-menu__last">
          <SideMenuHelp screen={openState} isFolded={!isFull} />
        </div>
      </div>
      <SideMenuPerson
        account={account}
        isFolded={!isFull}
        onFollow={(event) => account && select(account, event)}
      />
    </nav>
  );
}

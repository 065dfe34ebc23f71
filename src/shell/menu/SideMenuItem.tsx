/*
 * Draws one entry of the menu as a link with an icon, a label and, where the entry has one, a few
 * words about the user. The same label serves as the tooltip of a folded menu. The link marks
 * itself when its own state is open; the places in leadsTo are compared here.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { type MouseEvent, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { StateLink } from '@/components/StateLink';
import type { RootState } from '@/domain/core/store';
import { Boundary } from '@/kit/Boundary';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { OverlayTrigger } from '@/kit/layers/OverlayTrigger';
import { Tooltip } from '@/kit/layers/Tooltip';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import { sideMenuStates } from '../homeState';
import type { MenuEntry } from './menuEntry';

/** A title that comes from elsewhere never leaves an entry without a word. */
function MenuLabel({ entry: { label, Title } }: { entry: MenuEntry }) {
  // The translated label serves three cases: an entry without a Title, a Title still on its way,
  // and one that fails.
  const words = translate(label);
  if (!Title) return words;
  return (
    <Boundary fallback={words}>
      <Suspense fallback={words}>
        <Title />
      </Suspense>
    </Boundary>
  );
}

interface SideMenuItemProps {
  entry: MenuEntry;
  /** The menu is folded, so the entry shows only its icon. */
  isFolded: boolean;
  /**
   * Gets the click itself, so that the receiver can keep the link from being followed.
   */
  onFollow: (event: MouseEvent) => void;
}

/**
 * The table turned around, for the test ids: "app.alerts_settings" gives "menu-sharedAlerts". A
 * state that is not in the table goes by its own name.
 */
const keys = Object.fromEntries(Object.entries(sideMenuStates).map(([key, state]) => [state, key]));

export function SideMenuItem({ entry, isFolded, onFollow }: SideMenuItemProps) {
  const user = useSelector((state: RootState) => state.user.current);
  // Nothing is shown under the label while the store has no user.
  const description = user && entry.description?.(user);
  const label = <MenuLabel entry={entry} />;
  const { state } = useCurrentStateAndParams();
  // The dots at the end make whole parts of the name count: "app.agent" matches itself and
  // "app.agent.detail", but would not match "app.agents".
  const isOpen = entry.leadsTo?.some((place) => `${state?.name}.`.startsWith(`${place}.`));
  return (
    <OverlayTrigger
      active={isFolded}
      display="block"
      placement="right"
      overlay={<Tooltip>{label}</Tooltip>}
    >
      <StateLink
        to={entry.state}
        className={classNames('tvx-menu__entry', isOpen && 'tvx-menu__entry--active')}
        activeClassName="tvx-menu__entry--active"
        onFollow={onFollow}
        data-testid={`menu-${keys[entry.state] ?? entry.state}`}
      >
        <SvgIcon iconName={entry.icon} />
        <span className="tvx-menu__words">
          {label}
          {description && (
            <Label size="small" color={description.isWarning ? 'offline' : 'medium-gray'}>
              {translate(description.text)}
            </Label>
          )}
        </span>
      </StateLink>
    </OverlayTrigger>
  );
}

import type { MouseEvent } from 'react';
import { StateLink } from '@/components/StateLink';
import { maySignOut } from '@/components/useUnsavedWork';
import { OverlayTrigger } from '@/kit/layers/OverlayTrigger';
import { Tooltip } from '@/kit/layers/Tooltip';
import { SvgIcon } from '@/kit/SvgIcon';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { hasText } from '@/platform/texts';
import { translate } from '../shell.texts';
import type { MenuEntry } from './menuEntry';

interface SideMenuPersonProps {
  /** The way to the account's screen, once there is one. */
  account: MenuEntry | undefined;
  isFolded: boolean;
  onFollow: (event: MouseEvent) => void;
}

/** The service may take seconds to answer; nobody should spend them in front of an empty account. */
async function signOut(): Promise<void> {
  if (!(await maySignOut())) return;
  void inject('userService').logout();
  // It ends with its page, which can't go before another one can be had.
  if (!isDemo()) inject('router').stateService.go('welcome');
}

/** Who is signed in, and the way out. */
export function SideMenuPerson({ account, isFolded, onFollow }: SideMenuPersonProps) {
  const { userName, fullName, type } = useLive(() => {
    const user = inject('userService').getUser();
    const userName = user.getUsername() ?? '';
    return { userName, fullName: user.details?.display_name || userName, type: user.type };
  });
  const initials = fullName.split(/[\s.@]+/, 2).map((name) => name.charAt(0).toUpperCase());
  const label = account && translate(account.label);
  // The service may know more kinds of users than this version does.
  const role = `ROLE.${type}`;
  const person = (
    <>
      <span className="tvx-menu__initials" aria-hidden="true">
        {initials}
      </span>
      <span className="tvx-menu__words" title={userName}>
        <span>{fullName}</span>
        {hasText(role) && <small>{translate(role)}</small>}
      </span>
    </>
  );

  return (
    <div className="tvx-menu__foot">
      {account ? (
        <OverlayTrigger active={isFolded} placement="right" overlay={<Tooltip>{label}</Tooltip>}>
          <StateLink
            to={account.state}
            className="tvx-menu__person"
            activeClassName="tvx-menu__entry--active"
            onFollow={onFollow}
            data-testid="menu-account"
          >
            {person}
          </StateLink>
        </OverlayTrigger>
      ) : (
        <div className="tvx-menu__person">{person}</div>
      )}
      <OverlayTrigger placement="right" overlay={<Tooltip>{translate('SHELL.SIGN_OUT')}</Tooltip>}>
        <button
          type="button"
          className="tvx-menu__sign-out"
          aria-label={translate('SHELL.SIGN_OUT')}
          onClick={() => void signOut()}
        >
          <SvgIcon iconName="sign-out" />
        </button>
      </OverlayTrigger>
    </div>
  );
}

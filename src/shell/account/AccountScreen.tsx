/*
 * Lays out the account screen: a header with the user and the sign-out button, a place for strips,
 * and the rows in titled groups. The screen reads name, address and kind of user from the user
 * service, while each set of rows looks up what it needs by itself. Only the agreements depend on
 * a choice made here, as corporate users don't get them.
 */
import type { ReactNode } from 'react';
import { AppHeader } from '@/components/header/AppHeader';
import { StripPlace } from '@/components/ScreenStrip';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { track } from '@/platform/track';
import { signOutSlowly } from '../signOutSlowly';
import { ActAsRow } from './ActAsRow';
import { AgreementRows } from './AgreementRows';
import { translate } from './account.texts';
import { DeleteAccountRow } from './DeleteAccountRow';
import { PortalRows } from './PortalRows';
import './AccountScreen.css';

/** What people do about their own account. */
export function AccountScreen() {
  const isPhone = useMediaQuery('(max-width: 700px)');
  const { fullName, address, isCorporate } = useLive(() => {
    const user = inject('userService').getUser();
    return {
      fullName: user.details?.display_name,
      address: user.name,
      isCorporate: user.isCorporate(),
    };
  });
  // Beside the button there is room for one of them; the menu has the other.
  const person = isPhone ? address : [fullName, address].filter(Boolean).join(', ');
  return (
    <>
      <AppHeader name={translate('ACCOUNT_PAGE.TITLE')} subtitle={person}>
        <Button
          variant="negative"
          data-testid="logout-button"
          leftIcon={<SvgIcon iconName="sign-out" />}
          onClick={() => {
            // Tracked before signing out begins, while there is still a user to whom the event
            // belongs.
            track('SIDEMENU_LOGOUT');
            void signOutSlowly();
          }}
        >
          {translate('ACCOUNT_PAGE.LOGOUT')}
        </Button>
      </AppHeader>
      <StripPlace />
      <div className="tvx-account">
        <div>
          <Group title={translate('ACCOUNT_PAGE.PORTAL.TITLE')}>
            <PortalRows />
          </Group>
        </div>
        <div>
          {/* A company has agreed for all its people. */}
          {!isCorporate && (
            <Group title={translate('ACCOUNT_PAGE.AGREEMENTS')}>
              <AgreementRows />
            </Group>
          )}
          <Group title={translate('ACCOUNT_PAGE.OWN')}>
            <ActAsRow />
            <DeleteAccountRow />
          </Group>
        </div>
      </div>
    </>
  );
}

/**
 * Rows go straight into the list, so what is passed in has to render list items. A row may also
 * render nothing, as ActAsRow does.
 */
const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <TitledCard title={title}>
    <ul>{children}</ul>
  </TitledCard>
);

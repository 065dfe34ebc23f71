/*
 * Offers to open the web application or the portal as another user. The question asks the service
 * for the users, or answers with none when somebody is acting as another already. ActAsRow turns
 * that answer into a row and a popup, and each Alias in the popup hands its id and the chosen
 * place to the utils service.
 */
import { useState } from 'react';
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { Popup } from '@/kit/layers/Popup';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { type UserAlias, userAliasHandler } from '@/requests/account/userHandlers';
import { translate } from './account.texts';

/** Whoever acts as somebody else already can't go on from there. */
const aliasesOfUser = question('aliasesOfUser', async () =>
  inject('userService').getUser().getImpersonator() ? [] : userAliasHandler.getUserAlias(),
);

/** Only for people who may act as somebody else; it stays when nobody can tell as whom. */
export function ActAsRow() {
  // Without an answer the list is empty, so the row is hidden during loading and not only when
  // there is nobody to act as.
  const { answer: aliases = [], hasFailed } = useAnswer(aliasesOfUser());
  const [isOpen, setOpen] = useState(false);
  // Stands below the hooks, which React needs in the same order at each rendering. An empty list
  // after a failure passes, and gives a row with a disabled button and the hint that loading
  // failed; two users give "2 users" and a button that works.
  if (aliases.length === 0 && !hasFailed) return null;
  return (
    <CardRow
      name={translate('ACCOUNT_PAGE.IMPERSONATE.ROW')}
      hint={
        aliases.length > 0
          ? translate('ACCOUNT_PAGE.USERS', { count: aliases.length })
          : translate('ACCOUNT_PAGE.USERS_NOT_LOADED')
      }
    >
      <Button
        type="navigation"
        variant="positive"
        height="small"
        disabled={aliases.length === 0}
        onClick={() => {
          track('SIDEMENU_DISPLAY_IMPERSONATE');
          setOpen(true);
        }}
      >
        {translate('ACCOUNT_PAGE.IMPERSONATE.CHOOSE')}
      </Button>
      <Popup
        show={isOpen}
        onCloseClick={() => setOpen(false)}
        title={translate('ACCOUNT_PAGE.IMPERSONATE.TITLE')}
        subTitle={translate('ACCOUNT_PAGE.IMPERSONATE.DESCRIPTION')}
        primaryButton={<Button onClick={() => setOpen(false)}>{translate('CLOSE')}</Button>}
      >
        <ul className="tvx-aliases">
          {aliases.map((alias) => (
            <Alias key={alias.id} {...alias} />
          ))}
        </ul>
      </Popup>
    </CardRow>
  );
}

const PLACES = { webapp: 'WebApp', portal: 'Portal' } as const;

function Alias({ id, name, details }: UserAlias) {
  return (
    <CardRow name={name} hint={details?.display_name} data-testid="tvx-impersonation-alias">
      {(['webapp', 'portal'] as const).map((place) => (
        <Button
          key={place}
          type="navigation"
          variant="positive"
          height="small"
          data-testid={`btn-impersonation-${place}`}
          aria-label={`${PLACES[place]}: ${name}`}
          rightIcon={<SvgIcon iconName="open-outside" />}
          onClick={() => inject('utilsService').openAs(id, place)}
        >
          {PLACES[place]}
        </Button>
      ))}
    </CardRow>
  );
}

/*
 * Takes the wish to delete an account from the button to the service. The row works out what
 * stands in the way, askFor explains it or asks for confirmation, and requestDeletion sends the
 * request and marks the user. That mark in the user's data disables the button and changes the
 * hint.
 */
import { logFailure } from '@/api/failure';
import { useWrite } from '@/api/useWrite';
import type { User } from '@/domain/people/User';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { requestDeleteUser, userHandler } from '@/requests/account/userHandlers';
import type { UserRecord } from '@/requests/account/userRecord';
import { translate } from './account.texts';

/** It can always be pressed, and says what stands in the way. */
export function DeleteAccountRow() {
  const { isTeamMember, isCorporate, ownSites, isRequested } = useLive(() => {
    const user = inject('userService').getUser();
    // Sites are counted only with the status OWNED, so one that is merely shared, or has no access
    // right, doesn't block the deletion.
    const sites = Object.values(inject('agentService').data.agents);
    return {
      isTeamMember: user.isMinion() || user.isDeputy(),
      isCorporate: user.isCorporate(),
      ownSites: sites.filter(({ access_right }) => access_right?.status === 'OWNED').length,
      isRequested: Boolean(user.request?.opted_out_request_time),
    };
  });
  const deletion = useWrite(requestDeletion, { failed: 'DELETE_ACCOUNT_POPUP.REFUSED' });

  async function askFor() {
    // Team members are turned away first, whatever sites they have. Then two owned sites lead a
    // corporate user to COMPANY and others to AGENTS; with no owned site both get to the
    // confirmation.
    if (isTeamMember) return tell('TEAM_MEMBER');
    if (ownSites > 0) return tell(isCorporate ? 'COMPANY' : 'AGENTS');
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      title: translate('DELETE_ACCOUNT_POPUP.CONFIRM.TITLE'),
      okText: translate('DELETE_ACCOUNT_POPUP.CONFIRM.OK'),
      okType: 'tvx-negative',
    });
    // A refusal in the popup sends nothing, and a failed run shows its own message in place of
    // CONFIRMED.
    if (isSure && (await deletion.run())) tell('CONFIRMED');
  }

  const hint = isRequested
    ? translate('ACCOUNT_PAGE.REQUESTED')
    : ownSites > 0 && !isTeamMember && !isCorporate
      ? translate('ACCOUNT_PAGE.SITES_FIRST', { count: ownSites })
      : undefined;
  return (
    <CardRow name={translate('ACCOUNT_PAGE.DELETE_ROW')} hint={hint}>
      <Button
        type="navigation"
        variant="negative"
        height="small"
        data-testid="DeleteAccountButton"
        disabled={isRequested}
        loading={deletion.isBusy}
        onClick={() => void askFor()}
      >
        {translate('DELETE_ACCOUNT')}
      </Button>
    </CardRow>
  );
}

/** The wish then stands in the user's record, and every screen tells of it. */
async function requestDeletion(): Promise<void> {
  // Has to come first: when it throws, the user stays unmarked and can ask again.
  await requestDeleteUser();
  const user = inject('userService').getUser();
  // The local time fills in until the record is read, so the button is disabled at once.
  user.update({ request: { opted_out_request_time: new Date(now()).toISOString() } });
  // Only the request decides whether it succeeded, not what is read after it.
  void readRequest(user).catch((error) => logFailure('The user could not be read again', error));
}

async function readRequest(user: User): Promise<void> {
  const { request } = await userHandler.getUser<UserRecord>(user.id as number);
  // A record without a request leaves the local mark standing.
  if (request) user.update({ request });
}

function tell(what: 'TEAM_MEMBER' | 'COMPANY' | 'AGENTS' | 'CONFIRMED'): void {
  inject('tvxPopup').alert({
    title: translate(`DELETE_ACCOUNT_POPUP.${what}.TITLE`),
    subTitle: translate(`DELETE_ACCOUNT_POPUP.${what}.MESSAGE`),
  });
}

/*
 * Lists the two agreements and opens the one that is pressed, in the wording for a country. The
 * country comes from the signed-in user or, for team members, from the record of the partner they
 * belong to.
 */
import { translate as translateAgreement } from '@/components/agreements/agreements.texts';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import type { AgreementType } from '@/requests/account/agreementService';
import { userHandler } from '@/requests/account/userHandlers';
import type { UserRecord } from '@/requests/account/userRecord';
import { translate } from './account.texts';

/** The agreements in force, to read them. */
export const AgreementRows = () =>
  (['TC', 'PP'] as const).map((type) => {
    const name = translateAgreement(`AGREEMENT.${type}`);
    return (
      <CardRow key={type} name={name}>
        <Button
          type="navigation"
          variant="positive"
          height="small"
          aria-label={`${translate('ACCOUNT_PAGE.READ')}: ${name}`}
          onClick={() => void read(type)}
        >
          {translate('ACCOUNT_PAGE.READ')}
        </Button>
      </CardRow>
    );
  });

async function read(type: AgreementType): Promise<void> {
  track(type === 'PP' ? 'SIDEMENU_PP' : 'SIDEMENU_TC');
  // A lookup that fails counts like an unknown country, so the agreement is still asked for and
  // the press doesn't end in nothing.
  const country = await countryOfAgreements().catch(() => undefined);
  await inject('agreementManagementService').showAgreementOf(type, country ?? { iso_code: '' });
}

/** Team members work under what the owner of the account has agreed to. */
async function countryOfAgreements(): Promise<{ iso_code: string } | undefined> {
  const user = inject('userService').getUser();
  const partnerId = user.isDeputy() || user.isMinion() ? user.partner_id : undefined;
  // Only a deputy or minion with a partner id costs a request; anybody else, and a team member
  // without that id, is answered from the user at hand.
  return partnerId ? (await userHandler.getUser<UserRecord>(partnerId)).country : user.country;
}

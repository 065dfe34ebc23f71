/*
 * Choosing and saving are separate steps here. The choosers open a popup and resolve with a value
 * only if it differs from the present one; undefined means that nothing is to be saved, also when
 * there was nothing to choose from. The savers then write the value, and for a store also supply
 * the new answer to the question about stores.
 */
import { answeredBy } from '@/api/sessionAnswers';
import { chooseInPopup } from '@/components/choosers/chooseInPopup';
import { inject } from '@/platform/injector';
import type { SiteContacts } from '@/requests/sites/sitePeopleHandlers';
import { translate } from './customer.texts';
import { siteStores } from './customerQuestions';

/** Where the customer has bought. */
export async function chooseStore({
  available_contacts,
  selected,
}: SiteContacts): Promise<string | undefined> {
  const title = translate('CUSTOMER_MANAGEMENT.STORES');
  if (available_contacts.length === 0) {
    return tellNobody(title, translate('CUSTOMER_MANAGEMENT.NO_SUITABLE_STORE'));
  }
  // The popup works with texts, so ids become strings and the caller turns them back into numbers.
  // Id 7 named "Main" with the display_id "A1" becomes the value "7" titled "main (A1)".
  const items = available_contacts.map(({ id, display_name = '', display_id }) => ({
    value: String(id),
    title: `${display_name.toLowerCase()} (${display_id})`,
  }));
  const chosen = await chooseInPopup({
    cssClass: 'tvx-store-popup',
    title,
    groups: [{ key: 'stores', items }],
    value: selected ? String(selected) : undefined,
  });
  // If store 3 "Bern" is selected and 8 "BERN" is chosen, both names are "bern" and the result is
  // undefined: nothing is saved.
  const nameOf = (id: number | null) =>
    available_contacts.find((store) => store.id === id)?.display_name?.toLowerCase();
  // Stores of one name are one store to people.
  return chosen && nameOf(Number(chosen)) !== nameOf(selected) ? chosen : undefined;
}

export const saveStore = (siteId: number, stores: SiteContacts, id: number) =>
  answeredBy(siteStores(siteId), async () => {
    // The new selection is returned only after the service has accepted it. The list of stores is
    // reused from the caller, not read again.
    await inject('agentService').saveContactInfo(id, siteId);
    return { ...stores, selected: id };
  });

/**
 * An empty text is falsy yet a valid choice, so results have to be compared with undefined.
 */
export const NOBODY = '';

/** Which colleague looks after a site, if any. Several sites may have different ones: none is chosen then. */
export async function chooseKeeper(keeper: string | undefined): Promise<string | undefined> {
  const candidates = inject('userService').getUser().getRoleCandidates('keeper');
  const title = translate('CUSTOMER_MANAGEMENT.KEEPERS');
  if (candidates.length === 0) {
    return tellNobody(title, translate('CUSTOMER_MANAGEMENT.NO_SUITABLE_KEEPER'));
  }
  const chosen = await chooseInPopup({
    cssClass: 'tvx-keeper-popup',
    title,
    groups: [
      {
        key: 'keepers',
        items: [
          { value: NOBODY, title: translate('CUSTOMER_MANAGEMENT.NO_KEEPER') },
          ...candidates.map(({ name }) => ({ value: name, title: name })),
        ],
      },
    ],
    value: keeper,
  });
  // With NOBODY passed in, choosing it again gives undefined. With undefined passed in, as for
  // several sites, it is returned and can be saved for them.
  return chosen === keeper ? undefined : chosen;
}

/**
 * NOBODY is never sent as a user: it removes the role instead.
 */
export function saveKeeper(siteId: number, user: string): Promise<void> {
  const { setAgentRole, removeAgentRole } = inject('agentService');
  return user === NOBODY
    ? removeAgentRole({ role: 'keeper' }, siteId)
    : setAgentRole({ role: 'keeper', user }, siteId);
}

/**
 * Waits until the alert is closed, then resolves like a chooser in which nothing was chosen.
 */
async function tellNobody(title: string, subTitle: string): Promise<undefined> {
  await inject('tvxPopup').alert({ title, subTitle });
  return undefined;
}

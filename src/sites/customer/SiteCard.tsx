/*
 * Each row pairs a chooser with a save function: the button opens the chooser, and a value that
 * comes back is written right away, without a form. Time zone and keeper are read live from the
 * current site, while the store comes from an answer of its own. Store and keeper appear only for
 * retail users, and only for them are their questions asked.
 */
import '@/components/forms.texts';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { chooseTimeZone } from '@/components/choosers/chooseTimeZone';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import { chooseKeeper, chooseStore, NOBODY, saveKeeper, saveStore } from './chooseInRetail';
import { translate } from './customer.texts';
import { siteAnew, siteRoles, siteStores } from './customerQuestions';
import { detailsService } from './detailsService';

/**
 * Treated like no zone at all: the row then invites a choice instead of showing this name.
 */
const NO_ZONE = 'Etc/UTC';

/** What of a site is chosen from a list, and saved at once. */
export function SiteCard() {
  // Without a current site the id is 0 and the other values are undefined, so the hooks below can
  // still run.
  const { siteId, zone, keeper, isRetail } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return {
      siteId: site?.id ?? 0,
      zone: site?.timezone,
      keeper: site?.keeper?.name,
      isRetail: inject('userService').getUser().isSaffron(),
    };
  });
  // The answer itself is not used here: zone and keeper are taken from the live site above.
  useAnswer(siteAnew(siteId));
  // The hook is called in either case, as React requires, and gets undefined in place of a
  // question when the user is not in retail.
  useAnswer(isRetail ? siteRoles(siteId) : undefined);
  const { answer: stores, hasFailed } = useAnswer(isRetail ? siteStores(siteId) : undefined);
  // Undefined when no store is selected or the selected id is not in the list. Both show as "no
  // store".
  const store = stores?.available_contacts.find(({ id }) => id === stores.selected);

  // The store row disappears only if reading failed without any answer. Underscores are replaced
  // for display alone: "America/New_York" reads "America/New York", but the chooser gets the real
  // name. The keeper goes to its chooser as NOBODY when there is none, so that picking "no keeper"
  // again counts as no change.
  return (
    <TitledCard title={translate('CUSTOMER_MANAGEMENT.SITE')}>
      <ul>
        <ChosenRow
          label="CUSTOMER_MANAGEMENT.TIMEZONE"
          value={
            !zone || zone === NO_ZONE
              ? translate('CUSTOMER_MANAGEMENT.TIMEZONE.POPUP.TITLE')
              : zone.replaceAll('_', ' ')
          }
          choose={() => chooseTimeZone(zone)}
          save={(chosen) => detailsService.saveTimeZone(siteId, chosen)}
          failed="CUSTOMER_MANAGEMENT.TIMEZONE.NOT_CHANGED"
        />
        {isRetail && (stores || !hasFailed) && (
          <ChosenRow
            label="CUSTOMER_MANAGEMENT.STORE"
            value={
              stores &&
              (store?.display_name?.toLowerCase() ?? translate('CUSTOMER_MANAGEMENT.NO_STORE'))
            }
            choose={async () => stores && chooseStore(stores)}
            save={async (id) => stores && saveStore(siteId, stores, Number(id))}
            failed="CUSTOMER_MANAGEMENT.STORE_NOT_CHANGED"
          />
        )}
        {isRetail && (
          <ChosenRow
            label="CUSTOMER_MANAGEMENT.KEEPER"
            value={keeper ?? translate('CUSTOMER_MANAGEMENT.NO_KEEPER')}
            choose={() => chooseKeeper(keeper ?? NOBODY)}
            save={(user) => saveKeeper(siteId, user)}
            failed="CUSTOMER_MANAGEMENT.KEEPER_NOT_CHANGED"
          />
        )}
      </ul>
    </TitledCard>
  );
}

interface ChosenRowProps {
  label: TextKey;
  /** Undefined while it is read: the row has its place by then, or the next would move under a finger. */
  value: string | undefined;
  /** Resolves with the chosen value, or with nothing when the person keeps the present one. */
  choose: () => Promise<string | undefined>;
  save: (chosen: string) => Promise<unknown>;
  failed: TextKey;
}

/**
 * The choice happens outside useWrite, so the button shows as loading during the write and not
 * while the chooser is open.
 */
function ChosenRow({ label, value, choose, save, failed }: ChosenRowProps) {
  const { run, isBusy } = useWrite(save, { failed });
  async function change() {
    // Compared with undefined and not tested for truth: the empty text is a real choice, namely
    // NOBODY for the keeper.
    const chosen = await choose();
    if (chosen !== undefined) await run(chosen);
  }
  return (
    <CardRow name={translate(label)} hint={value ?? '…'}>
      <Button
        type="option"
        loading={isBusy || value === undefined}
        aria-label={translate('CUSTOMER_MANAGEMENT.CHANGE_WHAT', { what: translate(label) })}
        onClick={() => void change()}
      >
        {translate('CUSTOMER_MANAGEMENT.CHANGE')}
      </Button>
    </CardRow>
  );
}

/*
 * Lets people tick several unlinked sites and links them to one organization. The sites come from
 * the store, the ticks are local state, and `chosen` is where the two meet; both the count on the
 * button and the writing go by it. `link` sends one request for each chosen site, then either
 * closes the popup or leaves it open with the refused ones ticked for another try.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { writeAll } from '@/api/writeAll';
import { store } from '@/domain/core/store';
import type { Organization } from '@/domain/organizations/organizationTable';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { siteReference } from '@/domain/sites/siteLabels';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { ChooserModal } from './ChooserModal';
import { organizationCounters } from './organizationQueries';
import { translate } from './organizations.texts';

interface AssociateSitesPopupProps extends OpenedProps {
  organization: Pick<Organization, 'id' | 'name'>;
  /**
   * `CreateOrganizationPopup` passes its own wording here, as the step can be put off there.
   */
  cancelText?: string;
}

const TEXTS = 'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES';

/** Chooses from the sites that belong to no organization. What is refused is named, and stays ticked. */
export function AssociateSitesPopup({
  organization,
  cancelText = translateKit('CANCEL'),
  ...opened
}: AssociateSitesPopupProps) {
  const unlinked = useSelector(agentsSelectors.selectAllUnlinked);
  const sites = useMemo(
    () =>
      unlinked
        // Those of other accounts are put in order by their owners.
        .filter(({ accessRight }) => accessRight?.status !== 'GRANTED')
        .map((site) => ({ id: site.id, name: site.displayName, reference: siteReference(site) })),
    [unlinked],
  );
  // Holds ids rather than sites, so the ticks survive when `sites` is built anew.
  const [ticked, tick] = useState<readonly number[]>([]);
  // A ticked site that has left `sites` meanwhile is neither counted nor sent. The search plays no
  // part here: ticked sites that it hides still count.
  const chosen = sites.filter(({ id }) => ticked.includes(id));
  const [isBusy, setBusy] = useState(false);

  async function link() {
    setBusy(true);
    // Each site goes in a call of its own, with a list of one id, so that a refusal can be told
    // for that site alone.
    const { failed } = await writeAll(
      chosen,
      ({ id }) =>
        store.dispatch(agentsThunks.linkToOrganization(organization.id, [id], { areFree: true })),
      {
        failed: `${TEXTS}.REFUSED`,
        nameOf: ({ name }) => name,
        renews: [organizationCounters],
      },
    );
    setBusy(false);
    // Replaces the ticks by what failed: of three chosen sites with one refused, one stays ticked
    // and the button counts 1. With no failure the list is empty and the popup closes.
    tick(failed.map(({ item }) => item.id));
    if (failed.length === 0) opened.onCloseClick();
  }

  return (
    <ChooserModal
      {...opened}
      title={translate(`${TEXTS}.TITLE`, { organizationName: organization.name })}
      hint={translate(`${TEXTS}.HINT`)}
      searchText={translate(`${TEXTS}.SEARCH`)}
      none={{ iconName: 'site-explorer', title: translate(`${TEXTS}.NONE`) }}
      notFound={() => translate(`${TEXTS}.NO_MATCH`)}
      reply={{ answer: sites }}
      control={({ id }, inputId) => (
        <Checkbox
          id={inputId}
          checked={ticked.includes(id)}
          disabled={isBusy}
          onChange={({ target }) =>
            tick(target.checked ? [...ticked, id] : ticked.filter((other) => other !== id))
          }
        />
      )}
    >
      {() => (
        <>
          <Button onClick={() => opened.onCloseClick()}>{cancelText}</Button>
          <Button
            variant="positive"
            disabled={chosen.length === 0}
            loading={isBusy}
            onClick={() => void link()}
          >
            {translate(`${TEXTS}.SUBMIT`, { count: chosen.length })}
          </Button>
        </>
      )}
    </ChooserModal>
  );
}

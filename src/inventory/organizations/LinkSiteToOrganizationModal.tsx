/*
 * Lets people pick one organization for a site. The ids that may be chosen come from a question,
 * the organizations themselves from the store, and `ChooserModal` lists those found in both. The
 * selection is a single id in local state, which `assign` writes through `link`. The modal closes
 * when that succeeds, or when the store shows that the site has an organization anyway; otherwise
 * it stays open with the selection kept.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { type RootState, store } from '@/domain/core/store';
import { selectOwnedOrganizations } from '@/domain/organizations/tableSelectors';
import { selectCurrentPartnerUserId } from '@/domain/people/userSelectors';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { Button } from '@/kit/Button';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Radio } from '@/kit/Radio';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { ChooserModal } from './ChooserModal';
import { allOrganizations, organizationCounters } from './organizationQueries';
import { translate } from './organizations.texts';

interface LinkSiteToOrganizationModalProps extends OpenedProps {
  site: Pick<SearchedSite, 'id' | 'display_name'>;
}

const TEXTS = 'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_AGENT_TO_ORG_MODAL';

/**
 * Despite its name, `assign` calls it with the id of the site, to learn whether that site has an
 * organization.
 */
const { selectOrganizationById } = agentsSelectors;

/** Chooses the organization that a site belongs to. */
export function LinkSiteToOrganizationModal({
  site: { id: siteId, display_name: siteName },
  ...opened
}: LinkSiteToOrganizationModalProps) {
  const { answer: ids, hasFailed, askAgain } = useAnswer(allOrganizations());
  const owned = useSelector((state: RootState) =>
    selectOwnedOrganizations(state, selectCurrentPartnerUserId(state)),
  );
  // Stays undefined until the ids have arrived, which keeps "not known yet" apart from an empty
  // list. An id that is not among the owned organizations of the store is left out, and so is an
  // owned one that is not among the ids.
  const organizations = ids && owned.filter(({ id }) => ids.includes(id));
  // Undefined means that nothing is selected. A search that hides the selected row does not clear
  // it: the button is disabled meanwhile and works again once the row is back.
  const [selected, select] = useState<number>();
  const link = useWrite(
    (organizationId: number) =>
      store.dispatch(agentsThunks.linkToOrganization(organizationId, [siteId], { areFree: true })),
    { failed: `${TEXTS}.NOT_ASSIGNED`, names: { siteName }, renews: [organizationCounters] },
  );

  async function assign() {
    // Nothing selected already disables the button; this also narrows the type to a number for
    // `link.run`.
    if (selected === undefined) return;
    // The state is read from the store after the wait, since values from the render would be those
    // from before the write.
    const isAssigned = await link.run(selected);
    // Also when a colleague was faster: there is nothing left to assign.
    if (isAssigned || selectOrganizationById(store.getState(), siteId)) opened.onCloseClick();
  }

  return (
    <ChooserModal
      {...opened}
      title={translate(`${TEXTS}.TITLE`, { siteName })}
      hint={translate(`${TEXTS}.SUBTITLE`)}
      searchText={translate(`${TEXTS}.FILTER_PLACEHOLDER`)}
      none={{
        iconName: 'organization',
        title: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.NONE'),
      }}
      notFound={(search) => (
        <>
          Cannot find organization using <b>{search}</b> as filter
        </>
      )}
      reply={{
        answer: organizations?.map(({ id, name, externalReference }) => ({
          id,
          name,
          reference: externalReference,
        })),
        hasFailed,
        askAgain,
      }}
      control={({ id }, inputId) => (
        <Radio
          id={inputId}
          name="organization"
          checked={id === selected}
          disabled={link.isBusy}
          onChange={() => select(id)}
        />
      )}
    >
      {(listed) => (
        <>
          <Button onClick={() => opened.onCloseClick()}>{translateKit('CANCEL')}</Button>
          <Button
            variant="positive"
            data-testid="link_agent_btn_confirm"
            loading={link.isBusy}
            // What the search hides would be assigned unseen.
            disabled={!listed.some(({ id }) => id === selected)}
            onClick={() => void assign()}
          >
            {translate('ASSIGN')}
          </Button>
        </>
      )}
    </ChooserModal>
  );
}

import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { writeAll } from '@/api/writeAll';
import { store } from '@/domain/core/store';
import type { Organization } from '@/domain/organizations/organizationTable';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { Highlighted } from '@/kit/Highlighted';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { organizationCounters } from './organizationQueries';
import { translate } from './organizations.texts';
import './AssociateSitesPopup.css';

interface AssociateSitesPopupProps extends OpenedProps {
  organization: Pick<Organization, 'id' | 'name'>;
  cancelText?: string;
}

const ROW_HEIGHT = 44;
const byName = new Intl.Collator('en', { numeric: true });

/** Chooses from the sites that belong to no organization. What is refused is named, and stays ticked. */
export function AssociateSitesPopup({
  organization,
  cancelText = translateKit('CANCEL'),
  show,
  onCloseClick,
}: AssociateSitesPopupProps) {
  const unlinked = useSelector(agentsSelectors.selectAllUnlinked);
  const sites = useMemo(
    () =>
      unlinked
        // Those of other accounts are put in order by their owners.
        .filter(({ accessRight }) => accessRight?.status !== 'GRANTED')
        .sort((one, other) => byName.compare(one.displayName, other.displayName)),
    [unlinked],
  );
  const [search, setSearch] = useState('');
  const listed = sites.filter(({ displayName }) =>
    displayName.toLowerCase().includes(search.trim().toLowerCase()),
  );
  const [ticked, tick] = useState<readonly number[]>([]);
  const chosen = sites.filter(({ id }) => ticked.includes(id));
  const [isBusy, setBusy] = useState(false);

  async function link() {
    setBusy(true);
    const { failed } = await writeAll(
      chosen,
      ({ id }) => store.dispatch(agentsThunks.linkToOrganization(organization.id, [id])),
      {
        failed: 'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.REFUSED',
        nameOf: ({ displayName }) => displayName,
        renews: [organizationCounters],
      },
    );
    setBusy(false);
    tick(failed.map(({ item }) => item.id));
    if (failed.length === 0) onCloseClick();
  }

  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      blockDropdownClick
      title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.TITLE', {
        organizationName: organization.name,
      })}
    >
      <ModalHeader flexDirection="column" gap="sm">
        {translate('INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.HINT')}
        <SearchInput
          placeholder={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.SEARCH')}
          debounceTimeout={0}
          onChange={setSearch}
        />
      </ModalHeader>
      {listed.length === 0 && (
        <Placeholder
          iconName={search ? 'search' : 'site-explorer'}
          title={translate(
            search
              ? 'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.NO_MATCH'
              : 'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.NONE',
          )}
        />
      )}
      <VirtualRows
        aria-label={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.HINT')}
        rows={listed}
        question={search}
        keyOf={({ id }) => id}
        heightOf={() => ROW_HEIGHT}
      >
        {({ id, displayName }) => (
          <label className="tvx-unassociated-site" htmlFor={`unassociated-${id}`}>
            <Checkbox
              id={`unassociated-${id}`}
              checked={ticked.includes(id)}
              disabled={isBusy}
              onChange={({ target }) =>
                tick(target.checked ? [...ticked, id] : ticked.filter((other) => other !== id))
              }
            />
            <Highlighted text={displayName} search={search.trim()} />
          </label>
        )}
      </VirtualRows>
      <ModalFooter>
        <Button onClick={() => onCloseClick()}>{cancelText}</Button>
        <Button
          variant="positive"
          disabled={chosen.length === 0}
          loading={isBusy}
          onClick={() => void link()}
        >
          {translate('INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.SUBMIT', {
            count: chosen.length,
          })}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

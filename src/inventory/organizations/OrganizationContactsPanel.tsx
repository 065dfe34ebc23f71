/*
 * Lists the contacts of one organization in a side panel, with a badge for adding another. Two
 * sources work together: `useAnswer` asks for the contacts and its reply steers `Loaded`, while
 * the cards are drawn from what the store holds for the organization. Adding opens
 * `OrganizationContactPopup`, and each `ContactCard` handles its own editing and deleting.
 */
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import type { RootState } from '@/domain/core/store';
import { selectContactsByOrganizationId } from '@/domain/organizations/tableSelectors';
import { ActionBadgeAdd } from '@/kit/cards/ActionBadgeAdd';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { ContactCard } from './ContactCard';
import { OrganizationContactPopup } from './OrganizationContactPopup';
import { organizationContacts } from './organizationContacts';
import { translate } from './organizations.texts';
import { useShownOrganization } from './useShownOrganization';
import './OrganizationContactsPanel.css';

interface OrganizationContactsPanelProps {
  organizationId: number;
  onClose: () => void;
}

const TEXTS = 'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL';
/**
 * Numeric order puts "Team 2" before "Team 10". Contacts without a name compare as an empty string
 * and so come first.
 */
const byName = new Intl.Collator('en', { numeric: true });

/** The people to turn to at an organization. */
export function OrganizationContactsPanel({
  organizationId,
  onClose,
}: OrganizationContactsPanelProps) {
  const organization = useShownOrganization(organizationId, onClose);
  // The array belongs to the store, so it is sorted further down with `toSorted`, which makes a
  // copy; `sort` would reorder the state in place.
  const contacts = useSelector((state: RootState) =>
    selectContactsByOrganizationId(state, organizationId),
  );
  const reply = useAnswer(organizationContacts(organizationId));
  // Has to stay below the hooks: React needs the same hooks in the same order on every render,
  // with or without an organization.
  if (!organization) return null;
  const add = () => openLayer(OrganizationContactPopup, { organizationId });
  return (
    <SidePanelFrame
      title={translate(`${TEXTS}.TITLE`, { organizationName: organization.name })}
      onClose={onClose}
    >
      <Loaded reply={reply}>
        {() => (
          <>
            <ActionBadgeAdd pb="md" onClick={add}>
              {translate(`${TEXTS}.ADD_CONTACT_ORGANIZATION`)}
            </ActionBadgeAdd>
            {contacts.length === 0 && (
              <Placeholder iconName="team" title={translate(`${TEXTS}.NO_CONTACT`)} />
            )}
            <div className="tvx-organization-contacts">
              {contacts
                .toSorted((one, other) => byName.compare(one.name ?? '', other.name ?? ''))
                .map((contact) => (
                  <ContactCard key={contact.id} contact={contact} />
                ))}
            </div>
          </>
        )}
      </Loaded>
    </SidePanelFrame>
  );
}

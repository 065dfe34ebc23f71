import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { write } from '@/api/write';
import { Loaded } from '@/components/Loaded';
import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import type { RootState } from '@/domain/core/store';
import type { Contact } from '@/domain/organizations/contactTable';
import { deleteContact } from '@/domain/organizations/organizationWrites';
import { selectContactsByOrganizationId } from '@/domain/organizations/tableSelectors';
import { Button } from '@/kit/Button';
import { ActionBadgeAdd } from '@/kit/cards/ActionBadgeAdd';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate as translateKit } from '@/kit/kit.texts';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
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
const byName = new Intl.Collator('en', { numeric: true });

/** The people to turn to at an organization. */
export function OrganizationContactsPanel({
  organizationId,
  onClose,
}: OrganizationContactsPanelProps) {
  const organization = useShownOrganization(organizationId, onClose);
  const contacts = useSelector((state: RootState) =>
    selectContactsByOrganizationId(state, organizationId),
  );
  const reply = useAnswer(organizationContacts(organizationId));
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

function ContactCard({ contact }: { contact: Contact }) {
  const { organizationId, name, eMail, mobilePhone, phone } = contact;
  const edit = () => openLayer(OrganizationContactPopup, { organizationId, contact });
  return (
    <TitledCard
      title={name}
      hint={eMail && <a href={`mailto:${encodeURIComponent(eMail)}`}>{eMail}</a>}
      actions={
        <>
          <Button
            type="option"
            height="small"
            aria-label={translate(`${TEXTS}.CONTACT.EDIT`, { name })}
            onClick={edit}
          >
            <SvgIcon iconName="edit" size={1} />
          </Button>
          <Button
            type="option"
            height="small"
            variant="negative"
            aria-label={translate(`${TEXTS}.CONTACT.DELETE`, { name })}
            onClick={() => void askToDelete(contact)}
          >
            <SvgIcon iconName="delete" size={1} />
          </Button>
        </>
      }
    >
      <dl>
        <Phone
          label={translate(`${TEXTS}.CONTACT.MOBILE`)}
          number={mobilePhone}
          missing={translate(`${TEXTS}.CONTACT.SET_MOBILE`)}
          onAdd={edit}
        />
        <Phone
          label={translate(`${TEXTS}.CONTACT.PHONE`)}
          number={phone}
          missing={translate(`${TEXTS}.CONTACT.SET_PHONE`)}
          onAdd={edit}
        />
      </dl>
    </TitledCard>
  );
}

interface PhoneProps {
  label: string;
  number: string | undefined;
  missing: string;
  onAdd: () => void;
}

const Phone = ({ label, number, missing, onAdd }: PhoneProps) => (
  <div>
    <dt>{label}</dt>
    <dd>
      {number?.trim() ? (
        <a href={`tel:${number.replace(/[^\d+]/g, '')}`}>{number}</a>
      ) : (
        <button type="button" onClick={onAdd}>
          {missing}
        </button>
      )}
    </dd>
  </div>
);

async function askToDelete(contact: Contact): Promise<void> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate(`${TEXTS}.CONTACT.DELETE_CONTACT`),
    subTitle: contact.name,
    okText: translateKit('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return;
  await write(() => deleteContact(contact), {
    failed: `${TEXTS}.CONTACT.NOT_DELETED`,
    renews: [organizationContacts(contact.organizationId)],
  });
}

/*
 * Shows one contact with its mail address and two phone numbers, and offers to edit or delete it.
 * Editing opens `OrganizationContactPopup` with the contact; the same function serves the button
 * that replaces a missing number. Deleting asks for confirmation first, then writes and renews the
 * contacts of the organization. The card keeps no state of its own.
 */
import { write } from '@/api/write';
import type { Contact } from '@/domain/organizations/contactTable';
import { deleteContact } from '@/domain/organizations/organizationWrites';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate as translateKit } from '@/kit/kit.texts';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { OrganizationContactPopup } from './OrganizationContactPopup';
import { organizationContacts } from './organizationContacts';
import { translate } from './organizations.texts';

const TEXTS = 'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL';

/** Somebody to turn to at an organization. */
export function ContactCard({ contact }: { contact: Contact }) {
  // The address is encoded for the `mailto:` link because characters such as "?" or "&" would
  // otherwise be read as the start of further mail fields.
  const { organizationId, name, eMail, mobilePhone, phone } = contact;
  // Handing over `contact` makes the popup change this one; without it the popup would add
  // another.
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

/** "+49 (0)40 1": the zero is dialled only within the country. */
const dialled = (number: string) =>
  number.replace(/^(\s*(?:\+|00)[^(]*)\(0\)/, '$1').replace(/[^\d+]/g, '');

/**
 * A number that is undefined, empty or only spaces gives way to a button that opens the form.
 * Otherwise the number is shown as it was typed, and only the link is normalized: "+49 (0)40 1"
 * loses its "(0)" and then all but digits and plus signs, which leaves "+49401". Without a leading
 * "+" or "00" the zero stays, so "(0)40 1" becomes "0401".
 */
const Phone = ({ label, number, missing, onAdd }: PhoneProps) => (
  <div>
    <dt>{label}</dt>
    <dd>
      {number?.trim() ? (
        <a href={`tel:${dialled(number)}`}>{number}</a>
      ) : (
        <button type="button" onClick={onAdd}>
          {missing}
        </button>
      )}
    </dd>
  </div>
);

/**
 * Runs outside the component and takes all it needs from `contact`, so it does not depend on the
 * card still being drawn.
 */
async function askToDelete(contact: Contact): Promise<void> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate(`${TEXTS}.CONTACT.DELETE_CONTACT`),
    subTitle: contact.name,
    okText: translateKit('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  // Any falsy answer ends it here, before something is written.
  if (!isSure) return;
  await write(() => deleteContact(contact), {
    failed: `${TEXTS}.CONTACT.NOT_DELETED`,
    renews: [organizationContacts(contact.organizationId)],
  });
}

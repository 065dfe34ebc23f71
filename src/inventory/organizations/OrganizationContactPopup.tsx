/*
 * One form for both adding a contact and changing one; whether `contact` is given decides the
 * title, the submit text and the write. A new contact is sent whole through `createContact`, while
 * a change goes through `sendChanges` and `changeContact`. `toForm` brings a contact into the
 * shape of the form, both for the starting values and for comparing with what is stored.
 */
import type { Contact } from '@/domain/organizations/contactTable';
import { createContact } from '@/domain/organizations/organizationWrites';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { changeContact, organizationContacts } from './organizationContacts';
import { translate } from './organizations.texts';

interface OrganizationContactPopupProps extends OpenedProps {
  /**
   * Needed when changing as well: it names the list of contacts that is renewed after saving.
   */
  organizationId: number;
  /** The one to change; without it a new one is added. */
  contact?: Contact;
}

const TEXTS = 'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL';

/**
 * When changing, the stored contact passes through `toForm` before `compare`, so that both sides
 * have the same four fields and a missing value equals an empty input. A contact with an empty
 * name gets the title for adding, because of the `||`.
 */
export function OrganizationContactPopup({
  organizationId,
  contact,
  show,
  onCloseClick,
}: OrganizationContactPopupProps) {
  const { values, field, sendChanges } = useFormValues(() => toForm(contact));
  // The address is optional, so an empty one is not reported as wrong.
  const isWrongAddress = values.eMail !== '' && !isMailAddress(values.eMail);
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={contact?.name || translate(`${TEXTS}.ADD_CONTACT_ORGANIZATION`)}
      submitText={translateKit(contact ? 'KIT.SAVE' : 'KIT.ADD')}
      onSubmit={() =>
        contact
          ? sendChanges(
              (details) => details,
              (changes, compare) =>
                changeContact(contact, changes, (stored) => compare(toForm(stored))),
            )
          : createContact(organizationId, values)
      }
      failed={`${TEXTS}.CONTACT.NOT_SAVED`}
      renews={[organizationContacts(organizationId)]}
    >
      <Field label={translate(`${TEXTS}.CONTACT.NAME`)} required {...field('name')}>
        {(control) => <Input autoFocus autoComplete="off" {...control} />}
      </Field>
      <Field
        label={translate(`${TEXTS}.CONTACT.MAIL`)}
        problem={isWrongAddress ? translate(`${TEXTS}.CONTACT.WRONG_MAIL`) : undefined}
        {...field('eMail')}
      >
        {(control) => <Input type="email" autoComplete="off" {...control} />}
      </Field>
      <Field label={translate(`${TEXTS}.CONTACT.MOBILE`)} {...field('mobilePhone')}>
        {(control) => <Input type="tel" autoComplete="off" {...control} />}
      </Field>
      <Field label={translate(`${TEXTS}.CONTACT.PHONE`)} {...field('phone')}>
        {(control) => <Input type="tel" autoComplete="off" {...control} />}
      </Field>
    </FormPopup>
  );
}

/**
 * Turns missing values into empty strings, so each field has a string from the start; without a
 * contact all four are empty. As a `const` it may stand below the component, which calls it only
 * when rendering.
 */
const toForm = (contact?: Contact) => ({
  name: contact?.name ?? '',
  eMail: contact?.eMail ?? '',
  mobilePhone: contact?.mobilePhone ?? '',
  phone: contact?.phone ?? '',
});

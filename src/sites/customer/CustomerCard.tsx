/*
 * The customer details of the open site are read, edited in one form and saved together on submit.
 * The form state lives in useFormValues, which hands each field its control and passes the changes
 * on to the details service. The e-mail field is special: if the customer has a login for the
 * client app, that is shown in place of the noted address, and a hint tells of the difference. The
 * time zone that follows from a new address is not part of the submit.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { TextArea } from '@/kit/form/TextArea';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { AddressField } from './AddressField';
import type { CustomerDetails } from './agentInstallationHandler';
import { translate } from './customer.texts';
import { addressText } from './customerDetails';
import { customerDetails } from './customerQuestions';
import { detailsService } from './detailsService';
import './CustomerCard.css';

/** Whom to turn to on the site, and where it is. */
export function CustomerCard() {
  const siteId = useOpenSiteId();
  const reply = useAnswer(customerDetails(siteId));
  // The key gives each site a form of its own. Without it, values typed for one site could stay in
  // the form when another is opened.
  return (
    <TitledCard title={translate('CUSTOMER_MANAGEMENT.TITLE')} className="tvx-customer">
      <Loaded reply={reply}>
        {(details) => <CustomerForm key={siteId} siteId={siteId} details={details} />}
      </Loaded>
    </TitledCard>
  );
}

function CustomerForm({ siteId, details }: { siteId: number; details: CustomerDetails }) {
  // Customers of the client app are known by the address that they sign in with.
  const login = useLive(() => inject('agentService').getAgent(siteId)?.customer?.[0]?.name);
  // The login goes in as something to show, apart from the details themselves, so that the noted
  // address stays known for comparison. The draft name contains the site id to keep the drafts of
  // different sites apart.
  const { values, field, sendChanges, changeCount, discardChanges } = useFormValues(details, {
    latest: details,
    ...(login && { shows: { email: login } }),
    draft: `customer of site ${siteId}`,
  });
  // Checked without outer spaces because they are removed before saving: " ann" is judged as
  // "ann". An empty field is no problem, as the address is optional.
  const mailProblem =
    values.email && !isMailAddress(values.email.trim())
      ? translate('CUSTOMER_MANAGEMENT.EMAIL_PROBLEM')
      : undefined;

  // The values go through trimmed before they are sent, so the service gets them without outer
  // spaces. After saving, the details are asked for anew, which also updates what the form
  // compares with.
  return (
    <Form
      submitText={translateKit('KIT.SAVE_CHANGES')}
      cancelText={translateKit('KIT.DISCARD')}
      onCancel={discardChanges}
      changeCount={changeCount}
      onSubmit={() =>
        sendChanges(trimmed, (changes, compare) =>
          detailsService.saveCustomerDetail(siteId, changes, compare),
        )
      }
      failed="CUSTOMER_MANAGEMENT.NOT_SAVED"
      renews={[customerDetails(siteId)]}
    >
      <Field label={translate('CUSTOMER_MANAGEMENT.FIRST_NAME')} {...field('name')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field label={translate('CUSTOMER_MANAGEMENT.LAST_NAME')} {...field('last_name')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field
        label={translate('CUSTOMER_MANAGEMENT.EMAIL')}
        problem={mailProblem}
        hint={login && loginHint(login, values.email, details.email)}
        className="tvx-customer__wide"
        {...field('email')}
      >
        {(control) => <Input type="email" {...control} />}
      </Field>
      <Field label={translate('CUSTOMER_MANAGEMENT.PHONE')} {...field('phone')}>
        {(control) => <Input type="tel" {...control} />}
      </Field>
      <Field label={translate('CUSTOMER_MANAGEMENT.MOBILE_PHONE')} {...field('mobile_phone')}>
        {(control) => <Input type="tel" {...control} />}
      </Field>
      <Field label={translate('CUSTOMER_MANAGEMENT.CONTRACT')} {...field('contract_id')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field label={translate('CUSTOMER_MANAGEMENT.CUSTOMER_TAG')} {...field('customer_tag')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field
        label={translate('CUSTOMER_MANAGEMENT.ADDRESS')}
        className="tvx-customer__wide"
        {...field('address', addressText)}
      >
        {(control) => <AddressField siteId={siteId} {...control} />}
      </Field>
      <Field
        label={translate('CUSTOMER_MANAGEMENT.NOTE')}
        className="tvx-customer__wide"
        {...field('note')}
      >
        {(control) => <TextArea {...control} />}
      </Field>
    </Form>
  );
}

/** The field holds the login until somebody writes another address into it: reports go there. */
function loginHint(login: string, shown: string, noted: string): string | undefined {
  // With the login "ann" and "bob" noted, a field showing "ann" gets the hint that "bob" is noted.
  // Once "bob" is typed, the hint names the login "ann" instead. If nothing or "ann" itself is
  // noted, the untouched field has no hint.
  if (shown !== login) return translate('CUSTOMER_MANAGEMENT.EMAIL_OF_LOGIN', { login });
  return noted && noted !== login
    ? translate('CUSTOMER_MANAGEMENT.EMAIL_NOTED', { email: noted })
    : undefined;
}

/**
 * The note and the address are passed on as they are. A new text field has to be added here too if
 * its outer spaces should not be saved.
 */
const trimmed = (details: CustomerDetails): CustomerDetails => ({
  ...details,
  name: details.name.trim(),
  last_name: details.last_name.trim(),
  email: details.email.trim(),
  phone: details.phone.trim(),
  mobile_phone: details.mobile_phone.trim(),
  contract_id: details.contract_id.trim(),
  customer_tag: details.customer_tag.trim(),
});

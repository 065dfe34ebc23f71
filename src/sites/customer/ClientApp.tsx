/*
 * The first entry in the site's list of customers decides everything here: with one, the switch is
 * on and the devices card appears below; without one, the switch is off. Switching asks for
 * consent first, then either revokes that customer or creates one from the noted customer details.
 * Afterwards the list is renewed, which brings switch, hint and devices card in line with the
 * service.
 */
import { isFailure, logFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import type { SiteCustomer } from '@/requests/sites/sitePeopleHandlers';
import { ClientDevices } from './ClientDevices';
import { translate } from './customer.texts';
import { customerDetails, siteCustomers } from './customerQuestions';
import { NotConfirmed } from './NotConfirmed';
import './ClientApp.css';

/** The application for the customer of a site, and what it may be used for. */
export function ClientApp() {
  const siteId = useOpenSiteId();
  const customers = useAnswer(siteCustomers(siteId));
  return (
    <>
      <TitledCard title={translate('CUSTOMER_MANAGEMENT.RESIDENTIAL_CLIENT_APP')}>
        <Loaded reply={customers}>
          {([customer]) => <ClientAppSwitch siteId={siteId} customer={customer} />}
        </Loaded>
      </TitledCard>
      {customers.answer?.[0] && <ClientDevices siteId={siteId} />}
    </>
  );
}

interface ClientAppSwitchProps {
  siteId: number;
  customer: SiteCustomer | undefined;
}

function ClientAppSwitch({ siteId, customer }: ClientAppSwitchProps) {
  const { answer: details } = useAnswer(customerDetails(siteId));
  // The name of an existing customer is an e-mail address and goes before the noted one, which may
  // differ from it. With neither, the empty text disables the switch.
  const email = customer?.name ?? details?.email ?? '';
  const { getAgentCustomer, setAgentCustomer, revokeAgentCustomer } = inject('agentService');

  // The direction follows from whether there is a customer, not from the position of the switch.
  // While there is neither a customer nor an answer with details, nothing is sent.
  async function change() {
    if (customer) await revokeAgentCustomer(customer.id, siteId);
    else if (details) {
      const { phone, name } = details;
      // A failure here rejects the change. One from reading the customer afterwards is only
      // logged, because access has been given by then and the switch must not report the opposite.
      await setAgentCustomer({ email, phone, name }, siteId);
      // The switch shows what is known by then. Without an answer it is asked for once more.
      await getAgentCustomer(siteId).catch((error) =>
        logFailure('Something went wrong retrieving the Agent Customer details', error),
      );
    }
  }

  // The hint stays empty until the details are read, so a missing e-mail address isn't claimed too
  // early. Every value of confirmed other than 1, undefined included, counts as not confirmed.
  return (
    <>
      <SwitchField
        label={translate('CUSTOMER_MANAGEMENT.CLIENT_APP.LABEL')}
        hint={
          <span className="tvx-client-app__hint">
            {email
              ? translate(`CUSTOMER_MANAGEMENT.CLIENT_APP.${customer ? 'IS_ON' : 'IS_OFF'}`, {
                  email,
                })
              : details && translate('CUSTOMER_MANAGEMENT.CLIENT_APP.NO_EMAIL')}
          </span>
        }
        value={customer !== undefined}
        disabled={!email}
        asks={(isOn) => isSure(isOn, email)}
        onChange={change}
        failed="CUSTOMER_MANAGEMENT.CLIENT_APP.NOT_CHANGED"
        explains={explainAddress}
        renews={[siteCustomers(siteId)]}
      />
      {customer && customer.confirmed !== 1 && <NotConfirmed email={customer.name} />}
    </>
  );
}

/**
 * Asks before either direction, with texts and colours that differ for giving and taking away
 * access.
 */
async function isSure(isOn: boolean, customerAppEmail: string): Promise<boolean> {
  const answer = await inject('tvxPopup').confirm({
    iconClass: 'icon-mobile',
    type: isOn ? 'positive' : 'negative',
    title: translate('CUSTOMER_MANAGEMENT.RESIDENTIAL_CLIENT_APP'),
    subTitle: translate(
      `CUSTOMER_MANAGEMENT.TOGGLE_CLIENT_APP_POPUP.${isOn ? 'ENABLE' : 'DISABLE'}_SUBTITLE`,
      { customerAppEmail },
    ),
    okText: translate(isOn ? 'ENABLE' : 'CUSTOMER_MANAGEMENT.TOGGLE_CLIENT_APP_POPUP.OK_DISABLE'),
    okType: isOn ? 'tvx-positive' : 'tvx-destructive',
  });
  // Compared with true itself, so no other kind of answer from the popup passes for consent.
  return answer === true;
}

/** Who works with networks can't be a customer with the same address. */
function explainAddress(error: unknown): boolean {
  // Both status and code must match. Any other failure gives false without a popup, so true means
  // that the person has already been told here.
  if (!isFailure(error, 403) || error.code !== 'INVALID_CUSTOMER_USER') return false;
  void inject('tvxPopup').alert({
    iconClass: 'icon-notice2',
    type: 'negative',
    title: translate('CUSTOMER_MANAGEMENT.CLIENT_APP.INVALID_EMAIL'),
    subTitle: translate('CUSTOMER_MANAGEMENT.CLIENT_APP.INVALID_EMAIL_HINT'),
  });
  return true;
}

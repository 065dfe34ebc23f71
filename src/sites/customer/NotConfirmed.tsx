/*
 * A notice with a button that sends the confirmation e-mail once more. The click leads through a
 * question, a loader and the request, and ends in a success message or, if the request fails, in
 * the failure text handed to write.
 */
import { write } from '@/api/write';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './customer.texts';
import './NotConfirmed.css';

/** Until then the customer can't sign in: the e-mail may have got lost. */
export function NotConfirmed({ email }: { email: string }) {
  return (
    <p className="tvx-not-confirmed">
      <SvgIcon iconName="mail" size={2} />
      <span>{translate('CUSTOMER_MANAGEMENT.CLIENT_APP.NOT_CONFIRMED', { email })}</span>
      <Button type="option" onClick={() => void sendAgain(email)}>
        {translate('CUSTOMER_MANAGEMENT.ACTIVATION.SEND_AGAIN')}
      </Button>
    </p>
  );
}

async function sendAgain(email: string): Promise<void> {
  const isSure = await inject('tvxPopup').confirm({
    iconClass: 'icon-mobile',
    title: translate('CUSTOMER_MANAGEMENT.ACTIVATION.TITLE'),
    subTitle: translate('CUSTOMER_MANAGEMENT.ACTIVATION.QUESTION', { email }),
  });
  // The loader comes only after consent, so a declined question leaves no trace.
  if (!isSure) return;
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  // From here on both outcomes must end the loader: showSuccess takes its place, hideLoader
  // removes it after a failure. A new way out of this function has to do the same.
  showLoader(translate('CUSTOMER_MANAGEMENT.ACTIVATION.SENDING'), false);
  const isSent = await write(
    () => inject('agentService').sendAgentCustomerConfirmationEmail(email),
    { failed: 'CUSTOMER_MANAGEMENT.ACTIVATION.NOT_SENT' },
  );
  if (isSent) showSuccess(translate('CUSTOMER_MANAGEMENT.ACTIVATION.SENT'));
  else hideLoader();
}

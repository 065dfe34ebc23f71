/*
 * Explains a failed invitation in a popup and asks whether to try another address. The reason is
 * chosen from the status of the failure and, for 403, also from its code; the texts may carry a
 * link to the portal or to the support mail.
 */
import { isFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { translate } from '../sharing.texts';

/** Says why somebody was not invited; resolves with whether to try another address. */
export async function wantsAnotherAddress(address: string, error: unknown): Promise<boolean> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'notice2',
    title: address,
    subTitle: <Reason error={error} />,
    okText: translate('TRY_DIFFERENT_EMAIL'),
  });
  // Only true itself counts as a yes, whatever else the popup resolves with.
  return isSure === true;
}

function Reason({ error }: { error: unknown }) {
  if (isFailure(error, 409)) return translate('SHARING.ALREADY_INVITED');
  if (isFailure(error, 404)) {
    return (
      <>
        {translate('COLLABORATION.INVITE_GUEST.ERROR.CANNOT_INVITE_THIS_USER')}
        <br />
        {translate('COLLABORATION.INVITE_GUEST.ERROR.PLEASE_SPECIFY_GUEST')}{' '}
        {translate('COLLABORATION.INVITE_GUEST.ERROR.CHECK_ON_PORTAL')} <PortalLink />
      </>
    );
  }
  // The status alone is not enough: a 403 with another code falls through to the general advice to
  // try again.
  if (isFailure(error, 403) && error.code === 'CANNOT_COLLABORATE') {
    const mail = translate('SUPPORT_MAIL');
    return (
      <>
        {translate('COLLABORATION.INVITE_GUEST.ERROR.CANNOT_INVITE_THIS_USER')}
        <br />
        {translate('COLLABORATION.INVITE_GUEST.ERROR.CONTACT_SUPPORT')}{' '}
        <a href={`mailto:${mail}`}>{mail}</a>
      </>
    );
  }
  return translate('SHARING.TRY_AGAIN');
}

/** The phone application doesn't lead to where accounts are sold. */
function PortalLink() {
  const address = translate('PORTAL_URL');
  // Without a scheme the browser would take the address for a path below the current page, so
  // https is put in front.
  const page = /^https?:/.test(address) ? address : `https://${address}`;
  return isNativeApp() ? address : <a href={page}>{address}</a>;
}

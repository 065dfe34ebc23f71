/*
 * Takes the two address parameters of a marketplace link, keeps them in storage, and shows the
 * form for the account they stand for. Clearing the address changes the parameters, so the effect
 * runs a second time and then reads the stored link. That reading ends in an account for the form,
 * a failure that can be asked again, or a way out to the ordinary sign-up.
 */
import { useEffect, useState } from 'react';
import { isFailure } from '@/api/failure';
import { Loaded } from '@/components/Loaded';
import { useAddressParams } from '@/components/useAddressParams';
import { inject, injectOptional } from '@/platform/injector';
import { getPlatformName } from '@/platform/platformName';
import { track } from '@/platform/track';
import { MarketplaceForm } from './MarketplaceForm';
import { forgetMarketplaceLink, keepMarketplaceLink, readMarketplaceLink } from './marketplaceLink';
import { type PreparedAccount, readPreparedAccount } from './preparedAccount';
import { SignUpPanel } from './SignUpPanel';
import { translate } from './signUp.texts';

/** Whoever bought through a marketplace completes the account that it has prepared. */
export function MarketplaceScreen() {
  const [{ u, t }, changeAddress] = useAddressParams();
  const [attempt, setAttempt] = useState(1);
  // Holds the number of the attempt that failed instead of a flag. At the start 0 differs from 1,
  // so nothing has failed; when attempt 1 fails both are 1; asking again makes it 2, which clears
  // the failure without a reset.
  const [failedAttempt, setFailedAttempt] = useState(0);
  const [account, setAccount] = useState<PreparedAccount>();

  useEffect(() => {
    injectOptional('mixpanelService')?.register({ 'Currently used platform': getPlatformName() });
    track('SIGNUP_PROCESS_MARKETPLACE_ACTIVATION_LANDING');
  }, []);
  useEffect(() => {
    if (u || t) {
      // The link was opened in a page that was there already.
      keepMarketplaceLink({ u, t });
      changeAddress({ u: '', t: '' });
      return;
    }
    // Whoever has gone on to the sign-in must not be led away from there.
    let isAwaited = true;
    readPreparedAccount(readMarketplaceLink()).then(
      (prepared) => {
        if (!isAwaited) return;
        if (prepared) setAccount(prepared);
        else goToSignUp();
      },
      (error) => {
        if (!isAwaited) return;
        if (isFailure(error, 401)) refuseLink();
        else setFailedAttempt(attempt);
      },
    );
    // Runs before the effect starts anew and when the screen goes, so a late answer to an earlier
    // attempt changes nothing.
    return () => {
      isAwaited = false;
    };
  }, [u, t, attempt, changeAddress]);

  const reply = {
    answer: account,
    hasFailed: failedAttempt === attempt,
    askAgain: () => setAttempt(attempt + 1),
  };
  return (
    <SignUpPanel title={translate('SIGNUP.MARKETPLACE.TITLE')} target={{}}>
      <Loaded reply={reply}>
        {(prepared) => (
          <MarketplaceForm key={prepared.username} account={prepared} refuseLink={refuseLink} />
        )}
      </Loaded>
    </SignUpPanel>
  );
}

function goToSignUp(): void {
  forgetMarketplaceLink();
  void inject('router').stateService.go('signup');
}

function refuseLink(): void {
  goToSignUp();
  const supportMail = translate('SUPPORT_MAIL');
  inject('tvxPopup').alert({
    popupId: 'marketplaceLink',
    title: translate('SIGNUP.MARKETPLACE.INVALID_URL_POPUP.TITLE'),
    subTitle: translate('SIGNUP.MARKETPLACE.INVALID_URL_POPUP.SUBTITLE', { supportMail }),
  });
}

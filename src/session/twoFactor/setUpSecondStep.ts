import { basicAuthorization } from '@/api/basicAuthorization';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { twoFactorAuthService } from '@/requests/account/twoFactorAuthService';
import { SET_UP_REFUSED } from '../signIn/signInFailure';
import { TwoFactorSetUp } from './TwoFactorSetUp';
import { translate } from './twoFactor.texts';

/**
 * For accounts that must have a second step and don't yet: sets it up before there is a session, and
 * gives the code that opens one. Rejects when somebody doesn't want to.
 */
export async function setUpSecondStep(
  userId: number,
  username: string,
  password: string,
): Promise<string> {
  const loader = inject('globalLoaderService');
  const { message } = loader.loader;
  loader.hideLoader();
  const isWanted = await inject('tvxPopup').confirm({
    iconClass: 'lock',
    title: translate('TWO_FACTOR_REQUIRED'),
    subTitle: translate('ACCOUNT_2FA_FORCED_NOTIFY'),
    okText: translate('SETUP_IT_NOW'),
  });
  if (!isWanted) throw SET_UP_REFUSED;
  const { Authorization } = basicAuthorization(username, password);
  loader.showLoader(message);
  const secret = await twoFactorAuthService.createOtpSecret(userId, Authorization);
  if (!secret.secret || !secret.secretUrl)
    throw new Error('The service sent no secret for one-time codes');
  loader.hideLoader();
  const check = (code: string) => twoFactorAuthService.checkOtpCode(userId, code, Authorization);
  const code = await openLayer(TwoFactorSetUp, { secret, check }).closed;
  if (!code) throw SET_UP_REFUSED;
  loader.showLoader(message);
  return code;
}

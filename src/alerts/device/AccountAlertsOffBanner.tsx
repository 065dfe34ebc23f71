/*
 * A banner with a way to the personal alerts in the settings appears as long as the live value of
 * hasAlertsOn is false. The component asks for the personal alerts itself, but decides by that
 * live value and not by the reply.
 */
import { useAnswer } from '@/api/useAnswer';
import { hasAlertsOn } from '@/devices/detail/deviceRights';
import { useLive } from '@/platform/live';
import { SilenceBanner } from '../sections/SilenceBanner';
import { personalAlerts } from '../settings/personalAlertsQuestion';
import { translate } from './deviceAlerts.texts';

/** While the person has switched off all personal alerts. */
export function AccountAlertsOffBanner({ isInPlace }: { isInPlace: boolean }) {
  // The reply is not used here. The call stands before the early return, as hooks must run in the
  // same order on each render.
  useAnswer(personalAlerts());
  if (useLive(hasAlertsOn)) return null;
  return (
    <SilenceBanner
      icon="alerts-off"
      title={translate('ALERTS.ACCOUNT_OFF')}
      hint={translate('ALERTS.ACCOUNT_OFF_HINT')}
      way={{
        label: translate('ALERTS.ACCOUNT_SWITCH'),
        state: 'app.alerts_settings',
        params: { tab: 'personal_alerts' },
      }}
      isInPlace={isInPlace}
    />
  );
}

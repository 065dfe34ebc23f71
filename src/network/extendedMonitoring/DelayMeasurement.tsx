/*
 * Shows a switch for the delay measurement of the open site and saves a change once the person has
 * confirmed it. The state comes from the site's settings, not from a copy kept here; SwitchField
 * gets isSure as its question and the saving call as its onChange.
 */
import { measuresDelays } from '@/domain/sites/siteRights';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './extendedMonitoring.texts';

/** Whether the collector measures all the time how long the devices of the open site take to answer. */
export function DelayMeasurement() {
  // A site that can't measure shows as off even if its rtd_scan is true, and a missing setting
  // counts as off too. The id is read along with the state, so a change goes to the site whose
  // state is shown.
  const { siteId, isOffered, isOn } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    const isOffered = measuresDelays(site);
    return { siteId: site?.id, isOffered, isOn: isOffered && site?.settings?.rtd_scan === true };
  });
  return (
    <TitledCard title={translate('DEVICE.DEVICE_PING_RTD_SETTINGS.TITLE')}>
      <SwitchField
        label={translate('DEVICE.DEVICE_PING_RTD_SETTINGS.LABEL')}
        hint={translate(
          isOffered
            ? 'DEVICE.DEVICE_PING_RTD_SETTINGS.HINT'
            : 'DEVICE.DEVICE_PING_RTD_SETTINGS.NOT_OFFERED',
        )}
        value={isOn}
        disabled={!isOffered}
        asks={isSure}
        onChange={(next) => inject('agentService').setPingRtdSetting(next, siteId)}
        failed="DEVICE.SETTINGS.ERROR"
      />
    </TitledCard>
  );
}

/**
 * Gets the state that the switch would take, and words the question to match. An answer other than
 * true counts as a no.
 */
async function isSure(next: boolean): Promise<boolean> {
  const answer = await inject('tvxPopup').confirm({
    type: 'positive',
    title: translate('DEVICE.DEVICE_PING_RTD_SETTINGS.TITLE'),
    subTitle: translate(
      next
        ? 'DEVICE.DEVICE_PING_RTD_SETTINGS.DO_YOU_WANT_ENABLE_IT'
        : 'DEVICE.DEVICE_PING_RTD_SETTINGS.DO_YOU_WANT_DISABLED_IT',
    ),
    okText: translate(next ? 'YES_ENABLED' : 'YES_DISABLED'),
    okType: 'tvx-positive',
  });
  return answer === true;
}

import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { type TextKey, translate } from '@/platform/texts';
import { DEVICE_EVENT, switchRule, toldByRules } from '../profiles/rules';
import { ToldSwitches } from '../switches/ToldSwitches';

/** Other events stand with what they are about, such as the delays of a device. */
const events: readonly [id: number, name: TextKey][] = [
  [DEVICE_EVENT.offline, 'ALERTS.DEVICE_OFFLINE'],
  [DEVICE_EVENT.online, 'ALERTS.DEVICE_ONLINE'],
  [DEVICE_EVENT.addressChanged, 'ALERTS.DEVICE_ADDRESS_CHANGED'],
];

/** Which events a profile tells, and how. */
export function ProfileRules({ profileId }: { profileId: number }) {
  const rules = useLive(() => inject('alertService').getAlertById(profileId)?.event_handlers ?? []);
  return (
    <ToldSwitches
      title={translate('ALERTS.EVENT')}
      rows={events.map(([id, name]) => ({
        id: String(id),
        label: translate(name),
        told: toldByRules(rules, id),
      }))}
      onSwitch={(id, medium, isOn) => switchRule(profileId, Number(id), medium, isOn)}
      failed="ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES"
    />
  );
}

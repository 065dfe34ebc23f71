/*
 * Two fixed events about a device's configuration become rows of switches, filled from the rules
 * of the profile that the device follows. A switch writes to that profile through switchRule,
 * unless the configuration is locked, in which case the person is offered to unlock it instead.
 * Without a profile the switches are disabled and a line says that one is needed.
 */
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import { STANDARD_PROFILE } from '../profiles/alertService';
import { DEVICE_EVENT, switchRule, toldByRules } from '../profiles/rules';
import { ToldSwitches } from '../switches/ToldSwitches';
import { translate } from './deviceAlerts.texts';

const events: readonly [id: number, name: TextKey][] = [
  [
    DEVICE_EVENT.configurationChanged,
    'DEVICE.DETAILS.CONFIGURATION_MANAGER.ALERT.CONFIGURATION_CHANGED',
  ],
  [
    DEVICE_EVENT.configurationMisaligned,
    'DEVICE.DETAILS.CONFIGURATION_MANAGER.ALERT.CONFIGURATION_MISALIGNMENT',
  ],
];

/** Rules about the backups of a device's configuration, in the profile that it follows. */
export function ConfigurationAlerts() {
  const { deviceId, selectTab } = useDeviceHost();
  const isLocked = useDevice((device) => device.isLocked('CONFIGURATION_MANAGEMENT'));
  // The profile is read live, so the rows follow when the device moves to another profile or a
  // rule changes.
  const { profileId, rules } = useLive(() => readRules(deviceId));

  // The lock is checked before the profile, so nothing is written while the configuration is
  // locked. The offer is not awaited: the change ends at once and the switch need not wait for the
  // dialog. switchRule is awaited, so its failure reaches ToldSwitches, which has the text for it.
  async function change(id: string, medium: ContactType, isOn: boolean) {
    if (isLocked) void offerUnlocking(() => selectTab('configuration'));
    else if (profileId) await switchRule(profileId, Number(id), medium, isOn);
  }

  // Row ids are strings, and `change` turns them back into event numbers. Since rules belong to
  // the profile and not to the device, the standard profile gets a line of its own that says so.
  return (
    <TitledCard title={translate('ALERTS.CONFIGURATION')}>
      {!profileId && <small>{translate('ALERTS.PROFILE_NEEDED')}</small>}
      {profileId === STANDARD_PROFILE && <small>{translate('ALERTS.IN_STANDARD_PROFILE')}</small>}
      <ToldSwitches
        title={translate('ALERTS.EVENT')}
        rows={events.map(([id, name]) => ({
          id: String(id),
          label: translate(name),
          told: toldByRules(rules, id),
        }))}
        disabled={!profileId}
        onSwitch={change}
        failed="ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES"
      />
    </TitledCard>
  );
}

function readRules(deviceId: number) {
  // Both functions are taken off the service and called without it, so they must not depend on
  // `this`.
  const { getAlertById, getDeviceCurrentAlert } = inject('alertService');
  const profileId = getDeviceCurrentAlert(deviceId);
  // No profile, or one that is not found, counts as having no rules.
  const rules = profileId ? getAlertById(profileId)?.event_handlers : undefined;
  return { profileId, rules: rules ?? [] };
}

/** Nobody can tell what changes in a configuration that can't be read. */
async function offerUnlocking(unlock: () => void): Promise<void> {
  await inject('tvxPopup').confirm({
    iconClass: 'lock',
    title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PLEASE_UNLOCK'),
    subTitle: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PLEASE_UNLOCK_SUBTITLE'),
    okText: translate('UNLOCK'),
    // The tab with the configuration opens only after the person confirms; the switch that led
    // here is not set afterwards.
    onOkButtonTap: () => {
      unlock();
      return true;
    },
  });
}

/*
 * A choice between kinds of profile stands above the rules of the profile that is shown. The
 * current state is read live from the alert service; a choice goes to moveToProfile, and `wanted`
 * overrides the kind that was read until the move has ended. OwnRulesContext can make the card
 * show the device's own rules even while it follows another profile, and the hint then says that
 * they are not in use.
 */
import { use, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import { LoadingBox } from '@/kit/LoadingBox';
import { Segments } from '@/kit/Segments';
import { ONE_MINUTE } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import { alertProfiles } from '../profiles/alertProfiles';
import { STANDARD_PROFILE } from '../profiles/alertService';
import { translate } from './deviceAlerts.texts';
import { moveToProfile, profileKindOf, tellsNothing } from './moveToProfile';
import { OwnRulesContext } from './OwnRulesContext';
import { ProfileRules } from './ProfileRules';
import { type ProfileKind, profileKinds } from './profileKinds';
import { useConnectionNotice } from './useConnectionNotice';

/** What the signed-in person is told about the device: nothing, as usual here, or by rules of its own. */
export function DeviceProfile() {
  const { deviceId } = useDeviceHost();
  const showsOwn = use(OwnRulesContext);
  useConnectionNotice();
  const siteId = useDevice(({ agent_id }) => agent_id);
  const profile = useLive(() => readProfile(deviceId, showsOwn));
  // Nothing is asked until the site is known; then the profiles are asked for again every minute.
  const known = useAnswer(siteId ? alertProfiles(siteId) : undefined, { every: ONE_MINUTE });
  const [wanted, setWanted] = useState<ProfileKind>();
  // The choice shows at once as pressed. When `wanted` is cleared, the kind that was read counts
  // again, so a refused move falls back to the former one by itself.
  const kind = wanted ?? profile.kind;
  const hint = translate(profile.hint, { count: profile.sharing });

  async function choose(next: ProfileKind) {
    // Further choices are ignored while a move is under way, so two moves never overlap here.
    if (wanted) return;
    setWanted(next);
    if (await moveToProfile(deviceId, next)) {
      // The id is read again after the move, since a device may have got a new profile by it.
      const id = inject('alertService').getDeviceCurrentAlert(deviceId) ?? 0;
      console.info(`Device alert successfully updated to id ${id}.`);
    }
    setWanted(undefined);
  }

  // While a move is under way the hint is left empty and the rules are hidden, as both still
  // belong to the former profile. Without a profile there are no rules to show.
  return (
    <TitledCard title={translate('ALERTS.YOU_ARE_TOLD')} aria-busy={Boolean(wanted)}>
      <Loaded reply={known}>
        {() => (
          <>
            <Segments
              aria-label={translate('ALERTS.PROFILE')}
              choices={profileKinds.map(({ value, label }) => ({ value, label: translate(label) }))}
              value={kind}
              onChange={(next) => void choose(next)}
            />
            <small>{wanted === undefined && hint}</small>
            <LoadingBox loading={Boolean(wanted)} hideChildrenOnLoading spinnerWidth={24}>
              {profile.id && <ProfileRules profileId={profile.id} />}
            </LoadingBox>
          </>
        )}
      </Loaded>
    </TitledCard>
  );
}

function readProfile(deviceId: number, showsOwn: boolean) {
  const { getAlertById, getDeviceCurrentAlert, getDeviceCustomAlert } = inject('alertService');
  const standard = getAlertById(STANDARD_PROFILE);
  const kind = profileKindOf(deviceId);
  const followed = getDeviceCurrentAlert(deviceId);
  // For example, a device that follows profile 1 and has its own profile 40 shows 40 where own
  // rules are edited, and 1 elsewhere. Without own rules it shows 1 in both places.
  const id = (showsOwn && getDeviceCustomAlert(deviceId)) || followed;
  const { hint } = profileKinds.find(({ value }) => value === kind) ?? profileKinds[0];
  // A difference between the two ids can only come from showing own rules that are not followed.
  // The text about missing rules needs a profile, so a device without one keeps the hint of its
  // kind.
  const special: TextKey | false =
    id !== followed
      ? 'ALERTS.OWN_RULES_UNUSED'
      : id !== undefined && tellsNothing(deviceId) && 'ALERTS.NO_RULES';
  // `kind` describes what the device follows, even when `id` is that of its unused own rules.
  // `sharing` counts the devices on the standard profile, for the number in the hint.
  return {
    kind,
    id,
    hint: special || hint,
    sharing: standard?.monitored_devices.length ?? 0,
  };
}

import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { TeamAlertItem } from '@/widgets/TeamAlertItem';
import { openSharedAlertEditor } from './openSharedAlertEditor';
import { readSharedAlert } from './readSharedAlert';
import { switchSharedAlert } from './switchSharedAlert';

/** A shared alert that can be switched and edited. */
export function SharedAlertTile({ profileId }: { profileId: number }) {
  const alert = useLive(() => readSharedAlert(profileId));
  if (!alert) return null;
  const { name, color, events, channels, isEnabled, reachesNobody } = alert;
  return (
    <TeamAlertItem
      title={name}
      color={color}
      alertEvents={events}
      alertChannels={channels}
      problem={
        reachesNobody
          ? {
              text: translate('SHARED_ALERTS.UNHEARD'),
              remedy: translate('SHARED_ALERTS.ADD_CHANNEL'),
            }
          : undefined
      }
      isEnabled={isEnabled}
      onToggleChange={(on) => switchSharedAlert(profileId, on)}
      onClickEdit={() => void openSharedAlertEditor(profileId)}
    />
  );
}

/*
 * Shows a shared alert with its switch and its way into the editor. The alert is read live by id
 * and without a place, since this tile belongs to no site or device. An id without an alert draws
 * nothing.
 */
import { TeamAlertItem } from '@/alerts/shared/TeamAlertItem';
import { useLive } from '@/platform/live';
import { openSharedAlertEditor } from './openSharedAlertEditor';
import { readSharedAlert } from './readSharedAlert';
import { switchSharedAlert } from './switchSharedAlert';

/** A shared alert that can be switched and edited. */
export function SharedAlertTile({ profileId }: { profileId: number }) {
  const alert = useLive(() => readSharedAlert(profileId));
  if (!alert) return null;
  const { name, color, events, channels, isEnabled, problem } = alert;
  return (
    <TeamAlertItem
      title={name}
      color={color}
      alertEvents={events}
      alertChannels={channels}
      problem={problem}
      isEnabled={isEnabled}
      onToggleChange={(on) => switchSharedAlert(profileId, on)}
      onClickEdit={() => void openSharedAlertEditor(profileId)}
    />
  );
}

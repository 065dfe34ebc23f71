/*
 * Shows the shared alerts of one device as a button. A press opens the selection for that device,
 * and the callback handed along broadcasts that the device list has changed.
 */
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { TextKey } from '@/platform/texts';
import { translate } from '../siteAlerts.texts';

interface SharedAlertsCellProps {
  deviceId: number;
  deviceName: string;
  shared: string;
  /** What stands there while none is chosen. */
  invitation: TextKey;
}

/** Which shared alerts watch the device; a press chooses others. */
export function SharedAlertsCell({
  deviceId,
  deviceName,
  shared,
  invitation,
}: SharedAlertsCellProps) {
  // Joined names are empty when nothing is chosen; || lets the invitation stand in there, ?? would
  // not.
  const text = shared || translate(invitation);
  return (
    <button
      type="button"
      className="tvx-shared-alerts-cell"
      title={text}
      aria-label={translate('ALERTS.SHARED_OF', { name: deviceName, shared: text })}
      onClick={() =>
        void inject('eventProfileSelectorService').openSelectionModal(deviceId, () =>
          rootScope.$broadcast('DeviceListUpdatedEvent'),
        )
      }
    >
      {text}
    </button>
  );
}

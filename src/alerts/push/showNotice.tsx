/*
 * Shows one notification as a popup dressed for the edition. With both a site and a device the
 * message becomes a button that broadcasts pushAlertReceived; otherwise it is plain text.
 */
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { settings } from '@/platform/settings';
import { track } from '@/platform/track';
import paperPlane from './paperPlane.svg';
import { translate } from './push.texts';
import type { Notice } from './readNotification';
import './showNotice.css';

/** What a phone was told of; a tap on the message opens the device that it is about. */
export function showNotice({ title, message, siteId, deviceId }: Omit<Notice, 'about'>): void {
  // Counted when the notice is shown, not when somebody taps it.
  track('NOTIFICATION_PUSH_OPEN', { type: 'push' });
  const edition = settings.APPLICATION_IDENTIFIER;
  const isFlat = edition === 'saffron' || edition === 'cobalt';
  // The popup's result is not awaited, so the caller goes on while the notice is still open.
  void inject('tvxPopup').custom({
    title: title ?? translate('PUSH.TITLE'),
    isFlat,
    type: 'positive',
    iconClass: isFlat ? 'send-via-mail' : 'generic',
    ...(edition === 'norbek' && { popupImg: paperPlane }),
    // Both ids are needed, since the event carries both; a 0 counts as missing.
    contentTemplate: ({ closeCurrentPopup }) =>
      siteId && deviceId ? (
        <button
          type="button"
          className="tvx-push-message tvx-is-link"
          onClick={() => {
            rootScope.$broadcast('pushAlertReceived', { agent_id: siteId, device_id: deviceId });
            closeCurrentPopup();
          }}
        >
          {message}
        </button>
      ) : (
        message
      ),
    buttons: [{ text: translate('OK'), type: 'tvx-positive', isOkButton: true }],
  });
}

import { ownUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';
import { fetchScript } from '@/kit/fetchScript';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { nativeBridge, type PushNotification, platformReady } from '@/platform/nativeBridge';
import { isIOS, isNativeApp } from '@/platform/platformDetector';
import { rootScope } from '@/platform/rootScope';
import { settings } from '@/platform/settings';
import { readNotification } from './readNotification';

declare module '@/platform/injector' {
  interface Services {
    pushService: ReturnType<typeof createPushService>;
  }
}

const contactChannel = tvxResource('user/:user_id/contact-channel', { defaults: ownUser });

const ON_IOS = { badge: 'true', sound: 'true', alert: 'true', clearBadge: 'true' };
const ON_ANDROID = { iconColor: '#ffffff', icon: 'ic_stat_notify' };

/** Phones are told of alerts and chat messages, also while the application is closed. */
export function createPushService() {
  let token = '';

  return {
    getDeviceToken: () => token,
    _displayPopup,

    async register(): Promise<void> {
      if (!isNativeApp() || isDemo()) return;
      await platformReady();
      // Whoever taps a notification may open the application before the network is there.
      fetchScript(noticeScript).catch(() => {});
      const options = isIOS() ? ON_IOS : { senderID: settings.PUSH_SENDER_ID, ...ON_ANDROID };
      const newToken = await nativeBridge()?.push?.register(options, takeIn);
      if (!newToken) return;
      token = newToken;
      await contactChannel.post(
        {},
        {
          channel_uid: token,
          type: isIOS() ? 'APNS' : 'GCM',
          application: settings.APPLICATION_IDENTIFIER,
        },
      );
    },
  };
}

const noticeScript = () => import('./showNotice');
let lastNotice = Promise.resolve();

/** Whoever taps the message gets to the device, if one is named. */
function _displayPopup(
  title: string | undefined,
  message: string,
  siteId?: number,
  deviceId?: number,
): Promise<void> {
  const show = async () => {
    const { showNotice } = await fetchScript(noticeScript);
    showNotice({ title, message, siteId, deviceId });
  };
  // Browsers answer those who wait for the same script in any order.
  lastNotice = lastNotice.then(show, show);
  return lastNotice;
}

async function takeIn(notification: PushNotification): Promise<void> {
  if (!inject('userService').getUser().isLogged()) return;
  const notice = readNotification(notification, isIOS() ? 'IOS' : 'ANDROID');
  if (notice?.about === 'ALERT') {
    await _displayPopup(notice.title, notice.message, notice.siteId, notice.deviceId);
  } else if (notice) {
    if (settings.APPLICATION_IDENTIFIER === 'saffron') await applicationOpened();
    const { agent_id, foreground } = notice;
    rootScope.$broadcast('chatAlertReceived', { agent_id, foreground });
  }
}

/** A tap on a notification may have started the application, whose screens are still on their way. */
function applicationOpened(): Promise<void> {
  const { globals, transitionService } = inject('router');
  return new Promise((resolve) => {
    if (globals.$current.includes.app) resolve();
    else transitionService.onSuccess({ entering: 'app' }, () => resolve(), { invokeLimit: 1 });
  });
}

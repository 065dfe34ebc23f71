import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';

declare module '@/platform/injector' {
  interface Services {
    localNotification: typeof localNotification;
  }
}

const SHOWN = 4000;

/** Tells people something without the service's help. */
export const localNotification = {
  data: { notification: false },

  /** A notice of the desktop, where the browser has any and the person lets us. */
  async notify(title: string, body: string, onClick: () => void): Promise<void> {
    if (!('Notification' in window)) return;
    try {
      const permission = await Notification.requestPermission();
      if (permission !== 'granted') throw new Error(`The permission is ${permission}`);
      const notice = new Notification(title, { body, icon: 'logo.svg' });
      notice.onclick = onClick;
      notice.onshow = () => setTimeout(() => notice.close(), SHOWN);
    } catch (error) {
      console.error(`Unable to show notification: ${error}`);
    }
  },

  notifyPopup(title: string, subTitle: string, iconClass: IconName = 'icon-generic') {
    return inject('tvxPopup').alert({ type: 'positive', title, subTitle, iconClass });
  },

  /** Settles with true when the person agrees. */
  notifyPopupWithAction(
    title: string,
    subTitle: string,
    iconClass: IconName,
    okText: string,
    cancelText: string,
  ) {
    return inject('tvxPopup').confirm({
      type: 'positive',
      title,
      subTitle,
      iconClass,
      okText,
      cancelText,
    });
  },
};

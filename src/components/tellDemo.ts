import { inject } from '@/platform/injector';
import { translate } from './components.texts';

/** What only a real network can do is told where somebody presses for it. */
export async function tellDemo(whatElse: string): Promise<void> {
  await inject('tvxPopup').alert({
    popupId: 'tvx-demo-alert-popup',
    type: 'positive',
    iconClass: 'terminal',
    title: translate('DEMO_MODE.TITLE'),
    subTitle: whatElse,
  });
}

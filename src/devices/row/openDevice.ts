import type { Device } from '@/entities/Device';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';

/** Where the details of a device are; nothing while that screen isn't there for this user. */
export function detailLink({ id, agent_id, isDummy }: Pick<Device, 'id' | 'agent_id' | 'isDummy'>) {
  const to = isDummy ? 'app.agent.detail.dummy' : 'app.agent.detail';
  if (!inject('canOpen')(to)) return undefined;
  return { to, params: { agentId: agent_id, device_id: id, tab: 'info' } };
}

export function tellBlacklisted(): void {
  inject('tvxPopup').alert({
    title: translate('MANAGE.BLACKLISTED_DEVICE_POPUP.TITLE'),
    subTitle: translate('MANAGE.BLACKLISTED_DEVICE_POPUP.SUBTITLE'),
    popupId: 'tvx-blacklisted-device-alert-popup',
  });
}

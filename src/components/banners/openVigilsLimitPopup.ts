import { openLayers } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { translate } from './banners.texts';

const MANAGEMENT = 'app.agent.tarvex_vigils_setting';

interface LimitOptions {
  /** The site has more than it may have, not just as many. */
  isExceeded?: boolean;
  hideManageButton?: boolean;
}

/** Tells what to do about the sensors of a site, and leads to where it is done. */
export async function openVigilsLimitPopup(
  agentId: number,
  { isExceeded = false, hideManageButton = false }: LimitOptions = {},
): Promise<void> {
  const { alert, confirm } = inject('tvxPopup');
  const mayManage = !hideManageButton && inject('canOpen')(MANAGEMENT);
  const texts = isExceeded
    ? ({
        cssClass: 'tvx-vigils-limit-exceeded-popup',
        iconClass: 'icon-unknown-border',
        title: translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.POPUP.TITLE'),
        subTitle: translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.POPUP.SUBTITLE'),
      } as const)
    : ({
        cssClass: 'tvx-alert-max-vigils-popup',
        iconClass: 'icon-notice2',
        title: translate('DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_POPUP.TITLE'),
        subTitle: translate('DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_POPUP.MESSAGE'),
        contentTemplate: translate(
          'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_POPUP.CONTENT',
        ),
      } as const);
  if (!mayManage) {
    await alert({ ...texts, type: 'positive', okText: translate('OK_GOT_IT') });
    return;
  }
  const okText = translate('DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.MANAGE_VIGILS');
  if (await confirm({ ...texts, type: 'positive', okText })) {
    // The list from which somebody wanted to add one would cover what it leads to.
    openLayers.closeOnPage();
    await inject('router').stateService.go(MANAGEMENT, { agentId });
  }
}

import { inject } from '@/platform/injector';
import type { SnmpStatus } from '@/requests/devices/deviceAccessHandlers';
import { translate } from './snmp.texts';

/** Tells whether new credentials let the agent in. True when the person wants to enter others. */
export async function tellSnmpOutcome({ status, error }: SnmpStatus): Promise<boolean> {
  const { alert, confirm } = inject('tvxPopup');
  if (status === 'READING_DATA') {
    void alert({
      type: 'positive',
      iconClass: 'icon-tick2',
      title: translate('SNMP_CREDENTIAL_MANAGER.SUCCESS_POPUP_TEXT_TITLE'),
      subTitle: translate('SNMP_CREDENTIAL_MANAGER.SUCCESS_POPUP_TEXT', { plural: false }),
    });
    return false;
  }
  // A device may keep silent for reasons of its own: that says nothing about the credentials.
  if (!error || error === 'Request timed out') {
    void alert({
      type: 'neutral',
      iconClass: 'icon-tick2',
      title: translate('SNMP_CREDENTIAL_MANAGER.NEUTRAL_POPUP_TEXT_TITLE'),
      subTitle: translate('SNMP_CREDENTIAL_MANAGER.NEUTRAL_POPUP_TEXT', { plural: false }),
    });
    return false;
  }
  const isRetrying = await confirm({
    type: 'negative',
    iconClass: 'notice2',
    title: translate('SNMP_CREDENTIAL_MANAGER.AUTHENTICATION_ERROR'),
    subTitle: error,
    okText: translate('SNMP_CREDENTIAL_MANAGER.RETRY_WITH_OTHER_PARAMETERS'),
    cancelText: translate('SNMP_CREDENTIAL_MANAGER.PROCEED_ANYWAY'),
  });
  return Boolean(isRetrying);
}

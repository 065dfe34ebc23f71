import type { DeviceTabKey } from '@/devices/detail/deviceParts';
import type { AccessPurpose } from '@/requests/devices/deviceRecord';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { AVAILABLE_INTEGRATIONS } from './deviceRules';
import { translate } from './deviceTable.texts';

type IntegrationId = (typeof AVAILABLE_INTEGRATIONS)[number]['id'];

/** One thing that the service can do with a device, once it is let in. */
export interface IntegrationPanelType {
  id: IntegrationId;
  title: string;
  description: string;
  worksWith: string;
  /** Where the screen of the device has it; absent for the tab that it opens with. */
  tab?: DeviceTabKey;
  actions: string[];
  /** The protocol of this key stands in place of all that it may work with. */
  purpose?: AccessPurpose;
  getLabelButtonManage: (worksWith: string) => string;
  getLabelButtonUnlock: (worksWith: string) => string;
}

const labels = {
  getLabelButtonManage: () => translate('INTEGRATION_PANEL.BUTTON.MANAGE.AUTHENTICATION'),
  getLabelButtonUnlock: () => translate('INTEGRATION_PANEL.BUTTON.UNLOCK.AUTHENTICATION'),
};

const details: Record<
  IntegrationId,
  Pick<IntegrationPanelType, 'tab' | 'actions' | 'purpose'> &
    Partial<Pick<IntegrationPanelType, 'getLabelButtonManage' | 'getLabelButtonUnlock'>>
> = {
  SNMP_MANAGEMENT: {
    tab: 'snmp',
    actions: [
      translate('INTEGRATION_PANEL.SNMP_MANAGEMENT.ACTIONS.ADD_OVERLAY'),
      translate('INTEGRATION_PANEL.SNMP_MANAGEMENT.ACTIONS.ADD_OID'),
    ],
  },
  OS_MONITORING: {
    tab: 'system',
    actions: [translate('INTEGRATION_PANEL.OS_MONITORING.ACTIONS.VIEW_DATA')],
    purpose: 'OS_MANAGEMENT',
    getLabelButtonManage: (service) =>
      translate('INTEGRATION_PANEL.BUTTON.MANAGE.SERVICE', { service }),
    getLabelButtonUnlock: (service) =>
      translate('INTEGRATION_PANEL.BUTTON.UNLOCK.SERVICE', { service }),
  },
  CONFIGURATION_MANAGEMENT: {
    tab: 'configuration',
    actions: [
      translate('INTEGRATION_PANEL.CONFIGURATION_MANAGEMENT.ACTIONS.BACKUP_CONFIGURATION'),
      translate('INTEGRATION_PANEL.CONFIGURATION_MANAGEMENT.ACTIONS.RESTORE_CONFIGURATION'),
    ],
  },
  ONVIF_CAMERA: {
    tab: 'camera',
    actions: [
      translate('INTEGRATION_PANEL.ONVIF_CAMERA.ACTIONS.TAKE_SNAPSHOT'),
      translate('INTEGRATION_PANEL.ONVIF_CAMERA.ACTIONS.VIEW_LIVE'),
    ],
  },
  DEVICE_MANAGEMENT: { actions: [], purpose: 'DEVICE_MANAGEMENT' },
};

/** In the order of their cards and badges. */
export const integrationPanelTypes: readonly IntegrationPanelType[] = AVAILABLE_INTEGRATIONS.map(
  ({ id, label }) => ({
    id,
    title: label,
    description: translate(`INTEGRATION_PANEL.${id}.DESCRIPTION`),
    worksWith: translate(`INTEGRATION_PANEL.${id}.WORKS_WITH`),
    ...labels,
    ...details[id],
  }),
);

/** Those that the device has, and whether they wait for credentials. */
export const integrationsOf = ({
  setup_integrations,
}: Pick<SearchedDevice, 'setup_integrations'>) =>
  integrationPanelTypes.flatMap((integration) => {
    const found = setup_integrations?.find(({ type }) => type === integration.id);
    return found ? [{ ...integration, isLocked: found.status === 'LOCKED' }] : [];
  });

import './integrations.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'integrations',
  menu: [
    {
      state: 'app.external_integrations',
      label: 'SIDEMENU.SETUP.SERVICES_DRIVERS',
      icon: 'integrations',
      isSetup: true,
      isVisible: ({ alertsSettings, automationAndScripts, externalIntegrations }) =>
        alertsSettings && (automationAndScripts || externalIntegrations),
    },
  ],
};

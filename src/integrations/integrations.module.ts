/*
 * Declares the integrations page as a feature: its address, with the tab as a parameter, who may
 * enter, and its entry in the set-up menu. The screen's code loads on entering.
 */
import './integrations.labels.texts';
import { inAddress } from '@/components/inAddress';
import { maySeeServicesAndScripts } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'integrations',
  states: [
    {
      name: 'app.external_integrations',
      url: '/integrations?tab',
      params: { tab: inAddress },
      title: 'SIDEMENU.SETUP.SERVICES_DRIVERS',
      scroll: false,
      component: async () => (await import('./IntegrationsScreen')).IntegrationsScreen,
      access: { isEntry: true, isAllowed: maySeeServicesAndScripts },
    },
  ],
  menu: [
    {
      state: 'app.external_integrations',
      label: 'SIDEMENU.SETUP.SERVICES_DRIVERS',
      icon: 'integrations',
      leadsTo: ['app.itGlue', 'app.syncroMSPDoc', 'app.connectwiseDoc'],
      isSetup: true,
      // Alert settings are required, then either of the other two rights is enough: scripts
      // without integrations still show the entry.
      isVisible: ({ alertsSettings, automationAndScripts, externalIntegrations }) =>
        alertsSettings && (automationAndScripts || externalIntegrations),
    },
  ],
};

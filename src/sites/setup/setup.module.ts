import './setup.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'siteSetup',
  siteSetup: [async () => (await import('./AgentSetupLauncherWrapper')).AgentSetupLauncherWrapper],
};

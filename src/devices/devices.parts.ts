import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteTabs: [
    {
      state: 'app.agent.devices',
      label: 'DEVICES',
      alsoActiveIn: ['app.agent.device_blacklist'],
    },
  ],
};

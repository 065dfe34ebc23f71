import './tools.labels.texts';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteTabs: [
    {
      state: 'app.agent.nettools',
      label: 'TOOLS.TITLE',
    },
  ],
};

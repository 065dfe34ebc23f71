/*
 * Registers the section and the split action of a merged device, both shown under the same
 * condition, isMerged, and both loading their code only when used.
 */
import './merged.texts';
import { neededScript } from '@/components/neededScript';
import type { Parts } from '@/platform/feature';
import { isMerged } from './isMerged';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'merged',
      order: 5,
      isShown: isMerged,
      component: async () => (await import('./MergedDevice')).MergedDevice,
    },
  ],
  deviceActions: [
    {
      id: 'un-merge',
      icon: 'unmerge',
      label: 'MERGE_DEVICES.UN_GROUP.TITLE',
      group: 'removal',
      isShown: isMerged,
      // The popup's module arrives first, then its unMergeDevice takes over with the same device
      // and host.
      run: async (device, host) =>
        (await neededScript(() => import('./UnMergePopup'))).unMergeDevice(device, host),
    },
  ],
};

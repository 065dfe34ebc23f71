/*
 * A gallery entry that draws the warning box in a card for a fixed site number, with
 * `partiallyScanned` already given rather than left to be found out.
 */
import { Card } from '@/kit/Card';
import type { GalleryEntry } from '../../../../gallery/galleryEntry';
import { AgentNetmaskWarningBox } from './AgentNetmaskWarningBox';

export const entry: GalleryEntry = {
  name: 'Networks watched in part',
  use: 'Beside a table of networks. The dashboard of a site tells the same in a strip.',
  examples: {
    'Known to be watched in part': () => (
      <Card p="md">
        <AgentNetmaskWarningBox siteId={107_001} partiallyScanned />
      </Card>
    ),
  },
  isDrawnOnce: true,
};

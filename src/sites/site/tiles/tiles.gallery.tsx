/*
 * Shows the gallery a dashboard tile with two figures that can be pressed without a router state
 * behind it. The tile counts its own presses in its subtitle.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../../gallery/galleryEntry';
import { DashboardNavTile } from './DashboardNavTile';

export const entry: GalleryEntry = {
  name: 'Tiles of a site',
  use: 'What there is to know about one subject of a site, and the way to its screen, or elsewhere.',
  examples: { 'With two figures': Speeds },
  isDrawnOnce: true,
};

/**
 * The redirectFn takes the place of the state named here, so a press raises the count and draws
 * the tile again.
 */
function Speeds() {
  const [count, setCount] = useState(0);
  return (
    <ul style={{ width: 300 }}>
      <DashboardNavTile
        icon="network"
        tileTitle="Speed of the<br/>Internet"
        tileSubtitle={`Opened ${count} times`}
        type="network-performance"
        leftDataLabel="Down"
        leftDataValue="94.1 Mb/s"
        rightDataLabel="Up"
        rightDataValue="20.3 Mb/s"
        navigationState="elsewhere"
        navigationParams={{ redirectFn: () => setCount(count + 1) }}
        lowerRightArrow
      />
    </ul>
  );
}

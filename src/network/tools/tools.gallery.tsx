import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { TransferIcons } from './TransferIcons';

export const entry: GalleryEntry = {
  name: 'Network tools',
  use: 'While something is measured between two ends.',
  examples: { 'Who sends; both wait; at rest, between other ends': Ends },
};

function Ends() {
  return (
    <div className="gallery-stack">
      <TransferIcons animationType="FROM_TOP_TO_BOTTOM" animationSpeed="0.6s" />
      <TransferIcons animationType="BOUNCE_INFINITE" />
      <TransferIcons
        animationType="FROM_BOTTOM_TO_TOP"
        animationDisabled
        topIconClass="radio-chart"
        topText="Access point"
        bottomIconClass="network-stroke"
        bottomText="Core switch"
      />
    </div>
  );
}

/*
 * Shows the states of an integration box side by side in the gallery: connected, new, leading
 * outside, unfinished, and a title too long for its width.
 */
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { BaseBox } from './BaseBox';

export const entry: GalleryEntry = {
  name: 'Integration boxes',
  use: 'For each outside service on the integrations page.',
  examples: { States: Boxes },
};

function Boxes() {
  // One handler that does nothing is spread into each box, so a press has no effect here.
  const box = { onClick() {} };
  return (
    <div style={{ display: 'grid', gap: 10, gridTemplateColumns: 'repeat(auto-fill, 220px)' }}>
      <BaseBox {...box} boxTitle="Brackendesk" isConnected />
      <BaseBox {...box} boxTitle="Slatebook" showNewLabel />
      <BaseBox {...box} boxTitle="Portwatch" description="Remote help" leadsOutside />
      <BaseBox {...box} boxTitle="Oskarhelp" isConnected isUnfinished />
      <BaseBox {...box} boxTitle="A service with a name that is far too long for its box" />
    </div>
  );
}

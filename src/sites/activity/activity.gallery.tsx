/*
 * Shows the tabs in the gallery with a selection that can be changed.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { NavigationTabs } from './NavigationTabs';

export const entry: GalleryEntry = {
  name: 'Tabs of what is kept about a site',
  use: 'Where its log, its reports and its exports share a screen.',
  examples: { 'Three tabs': Chosen },
  isDrawnOnce: true,
};

/**
 * The tabs keep no selection themselves, so this holds it, starting at index 0.
 */
function Chosen() {
  const [selected, select] = useState(0);
  return <NavigationTabs selected={selected} onChange={select} />;
}

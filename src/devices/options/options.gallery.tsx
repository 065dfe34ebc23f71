/*
 * Shows the options bar in the gallery. The category is kept in state, so a choice appears on its
 * button; reports of order and grouping are dropped, as no list follows them.
 */
import { useState } from 'react';
import { categoryService } from '@/domain/devices/facts/categoryService';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { DeviceListOptionsBar } from './DeviceListOptionsBar';

export const entry: GalleryEntry = {
  name: 'Device list options',
  use: 'For the order and the groups of any list of devices. A table brings its own in the titles.',
  examples: { 'Order, category, groups': Bar },
};

/**
 * Read once, when the module is loaded.
 */
const categories = categoryService.getCategories(['all', 'favorites', 'important']);

function Bar() {
  const [category, setCategory] = useState(categories[0]);
  return (
    <DeviceListOptionsBar
      activeCategory={category}
      allCategories={categories}
      setActiveCategory={setCategory}
      onOptionsChange={() => {}}
    />
  );
}

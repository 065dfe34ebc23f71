/*
 * Shows a selectable list whose rows are drawn by hand, with a count of the ticked ones. The check
 * boxes and "Select All" meet in the SelectableList around them, and its onChange brings the count
 * back up.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Box } from '../Box';
import { Card } from '../Card';
import { Label } from '../Label';
import { SelectAll } from './SelectAll';
import { SelectableList } from './SelectableList';
import { SelectCheckboxItem } from './SelectCheckboxItem';

export const entry: GalleryEntry = {
  name: 'Selectable list',
  use: 'For ticking several rows of a list that you draw yourself. A table brings its own ticks. For one row: radio buttons.',
  examples: { 'Three states, and one that stays as it is': Devices },
};

/**
 * The names serve as React keys, so they must differ.
 */
const devices = [
  'Core switch',
  '<img src=x onerror=alert(1)>',
  'Access point in the long corridor between the old building and the warehouse behind it',
  'Door controller (locked)',
];

function Devices() {
  // Stays 0 until the first report, which comes after a short pause and makes it 1, for the door
  // controller. "Select All" then leads to 4, and deselecting back to 1, because the disabled row
  // keeps its tick.
  const [count, setCount] = useState(0);
  return (
    <SelectableList onChange={(items) => setCount(items.filter((item) => item.checked).length)}>
      <Box justifyContent="space-between" mb="sm">
        <Label>{`${count} selected`}</Label>
        <SelectAll />
      </Box>
      <Card flexDirection="column">
        {devices.map((name) => (
          <Box
            key={name}
            Component="label"
            alignItems="center"
            gap="md"
            p="sm"
            className="tvx-entity-row"
          >
            <SelectCheckboxItem
              checked={name.startsWith('Door')}
              disabled={name.startsWith('Door')}
            />
            <Label ellipsis title={name}>
              {name}
            </Label>
          </Box>
        ))}
      </Card>
    </SelectableList>
  );
}

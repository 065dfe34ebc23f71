/*
 * Shows the panel in three settings: with a selection kept by the caller, with one kept by the
 * panel from a given start, and inside a dropdown. Together they cover checkboxes, radios,
 * disabled options and icons.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Card } from '../Card';
import { DropDownButton } from '../layers/DropDownButton';
import { Group } from './Group';
import { CheckboxItem, RadioItem } from './OptionRow';
import { Panel } from './Panel';
import type { Selection } from './panelState';

export const entry: GalleryEntry = {
  name: 'Multi-select panel',
  use: 'For several values at once, in groups, such as filters. For one value: a select. For ticking the rows of a list: a selectable list.',
  examples: {
    'In a card, with the filter': InCard,
    'With icons, without a filter': WithIcons,
    'In a dropdown': InDropdown,
  },
};

function InCard() {
  // The outer key matches the id of the group and the inner one the label of the option, so
  // "Online" starts ticked. The setter fits onChange directly because the panel hands over the
  // whole selection.
  const [selected, setSelected] = useState<Selection>({ state: { Online: true } });
  return (
    <Card style={{ maxWidth: 320 }}>
      <Panel selectedItems={selected} onChange={setSelected}>
        <Group id="state" title="State">
          <CheckboxItem label="Online" value />
          <CheckboxItem label="Offline" value />
          <CheckboxItem label="Not monitored" value disabled />
        </Group>
        <Group id="type" title="Type">
          <CheckboxItem label="Switch" description="Everything that counts its ports" value />
          <CheckboxItem label="<img src=x onerror=alert(1)>" value />
        </Group>
      </Panel>
    </Card>
  );
}

/**
 * The panel keeps the selection here and starts with "Name" chosen in the first group. Both groups
 * use the name "order" without disturbing each other, since each selection sits under its own
 * group id. The icons move the radios to the far end of the rows.
 */
function WithIcons() {
  return (
    <Card style={{ maxWidth: 320 }}>
      <Panel
        showFilter={false}
        initialState={{
          selected: { by: { order: 'name' } },
          search: '',
          result: { hasResult: true },
        }}
      >
        <Group id="by" title="Sort by">
          <RadioItem name="order" label="Name" value="name" icon="sorting-az" />
          <RadioItem name="order" label="Status" value="status" icon="radio-chart" />
          <RadioItem name="order" label="Distance" value="distance" icon="site-explorer" disabled />
        </Group>
        <Group id="then" title="Then by">
          <RadioItem name="order" label="Name" value="name" icon="sorting-az" />
          <RadioItem name="order" label="Status" value="status" icon="radio-chart" />
        </Group>
      </Panel>
    </Card>
  );
}

/**
 * The group has no id, so its title is the key: ticking "Switch" gives { Network: { Switch: true }
 * }. Nothing listens for changes, and the panel holds them itself.
 */
function InDropdown() {
  return (
    <div style={{ width: 220 }}>
      <DropDownButton buttonPlaceholder="All types">
        <Panel>
          <Group title="Network">
            <CheckboxItem label="Access point" value />
            <CheckboxItem label="Gateway" value />
            <CheckboxItem label="Switch" value />
          </Group>
        </Panel>
      </DropDownButton>
    </div>
  );
}

/*
 * Shows the classic selectors in the gallery with made-up data. `entry` maps the caption of each
 * example to a component declared further down, which works because function declarations are
 * hoisted. The tabs and filters leave their choice to their owner, so those examples keep it in
 * state; the others ignore what they are told.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../../gallery/galleryEntry';
import { TimeIntervalUnits } from '../../selectors/TimeIntervalUnits';
import { ChartFilters } from './ChartFilters';
import { DevicesSearchBarDesktop } from './DevicesSearchBarDesktop';
import { MenuTab } from './MenuTab';

export const entry: GalleryEntry = {
  name: 'Classic selectors',
  use: "For classic charts and detail screens. Few tabs: the kit's own.",
  examples: {
    'Tabs that take a second row where they must': Menu,
    'In a panel': Panel,
    'The span of a chart': Units,
    'What a chart shows: some together, one alone': Filters,
    'The search of a wide screen': Search,
  },
};

/**
 * Seven tabs are more than the five allowed in one row of a narrow view and fewer than the nine of
 * a wide one. On a wide window `Menu` has one row, while `Panel` has two, with ceil(7 / 2) = 4
 * columns.
 */
const names = ['Details', 'Manage', 'Alerts', 'Connection', 'Sensors', 'History', 'Notes'];
const tabs = Object.fromEntries(names.map((label) => [label, { label, active: true }]));

function Menu() {
  const [tab, setTab] = useState('Details');
  return <MenuTab tabs={tabs} value={tab} onChange={setTab} />;
}

function Panel() {
  const [tab, setTab] = useState('Sensors');
  return (
    <div style={{ maxWidth: 420 }}>
      <MenuTab tabs={tabs} value={tab} onChange={setTab} isNarrowView />
    </div>
  );
}

function Units() {
  return <TimeIntervalUnits title="Zoom to" disabledUnits={['6m', '1y']} onChange={() => {}} />;
}

function Filters() {
  // Download and Upload may be on together; pressing the third turns both off.
  const [filters, setFilters] = useState({
    download: { label: 'Download', selected: true, canCombo: true },
    upload: { label: 'Upload', selected: true, canCombo: true },
    outages: { label: 'Outages only', selected: false, canCombo: false },
  });
  return <ChartFilters title="Show" filters={filters} onChange={setFilters} />;
}

function Search() {
  return <DevicesSearchBarDesktop placeholder="Search devices" searchTextChanged={() => {}} />;
}

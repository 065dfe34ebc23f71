/*
 * Shows the parts that screens share, each with made-up data. `entry` maps a caption to a
 * component declared below it, which hoisting allows. Where the owner has to keep a choice, as
 * with the status filter, the period and the widget search, the example holds it in state and uses
 * it to pick what is drawn.
 */
import { useState } from 'react';
import { Badge } from '@/kit/Badge';
import { Card } from '@/kit/Card';
import { formatInTimezone } from '@/platform/dates';
import { isFoundIn } from '@/platform/pastedText';
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { BannerBox } from './BannerBox';
import { HeaderBanner } from './HeaderBanner';
import { SearchInputBox } from './SearchInputBox';
import { SharedDeviceRow } from './SharedDeviceRow';
import { ShowMore } from './ShowMore';
import { type StatusFilter, StatusFilterBar } from './StatusFilterBar';
import { TimeSeriesList } from './TimeSeriesList';
import { TitleBlock } from './TitleBlock';
import { WidgetCards } from './WidgetCards';
import { ZoomSelector } from './ZoomSelector';

export const entry: GalleryEntry = {
  name: 'Parts of screens',
  use: 'Pieces that several screens share and that know texts and addresses. Whatever knows neither stands in the kit.',
  examples: {
    'Titles and search': Heads,
    'Devices by status': Devices,
    'Values, and the period they are from': Values,
    'A catalogue of widgets': Widgets,
    'A long note': Note,
    'Titled boxes': Boxes,
  },
};

function Heads() {
  return (
    <Card flexDirection="column">
      <TitleBlock title="Night shift" />
      <HeaderBanner
        icon="radio-chart"
        title="Sensors"
        subtitle="What is read from the devices of this site"
      />
      <div className="gallery-stack" style={{ padding: 16 }}>
        <SearchInputBox onSearch={() => {}} />
        <SearchInputBox layout="compact" onSearch={() => {}} searchText="gate" loading />
      </div>
    </Card>
  );
}

/**
 * Builds a device from the three things that differ between the examples. The last change of
 * status is counted back from the moment of the call, 42 × 60,000 = 2,520,000 ms, and since
 * `devices` is built once as the module loads, that time stays put across renders.
 */
const device = (id: number, enriched_name: string, isOnline: boolean) => ({
  id,
  agent_id: 1,
  enriched_name,
  typeLabel: 'Access point',
  computed_location: 'Reception',
  icon: 'icon-generic',
  isOnline,
  isDummy: false,
  last_status_change: new Date(Date.now() - 42 * 60_000).toISOString(),
});

/**
 * The third name looks like markup, so its row shows whether a name is printed letter by letter or
 * read as HTML.
 */
const devices = [
  device(1, 'AP Reception', false),
  device(2, 'AP Meeting rooms', true),
  device(3, '<img src=x onerror=alert(1)>', true),
];

/**
 * The same filters serve the bar and the list below it. Of the three devices above, All lets
 * through three, Online two and Offline one.
 */
const filters: StatusFilter<{ isOnline: boolean }>[] = [
  { value: 'all', label: 'All', filterFn: () => true },
  { value: 'online', label: 'Online', filterFn: (one) => one.isOnline },
  { value: 'offline', label: 'Offline', filterFn: (one) => !one.isOnline },
];

function Devices() {
  // Starts with All. Should the filter ever be undefined, `filter?.` in the list below gives
  // undefined for each device and the list is empty.
  const [filter, setFilter] = useState(filters[0]);
  return (
    <div className="gallery-stack">
      <StatusFilterBar<{ isOnline: boolean }>
        filterProperties={filters}
        data={devices}
        onFilterClick={({ activeStatusFilter }) => setFilter(activeStatusFilter)}
      />
      <Card flexDirection="column">
        {devices
          .filter((one) => filter?.filterFn(one))
          .map((one) => (
            <SharedDeviceRow
              key={one.id}
              device={one}
              callback={() => {}}
              rightSide={<Badge>Wi-Fi</Badge>}
            />
          ))}
      </Card>
    </div>
  );
}

/**
 * The keys are what `period` holds; the names are only for show.
 */
const periods = { day: '24 h', week: '7 days', month: '30 days' };

function Values() {
  const [period, setPeriod] = useState('week');
  // Worked out anew at each render from `period`, so one choice at most is selected: `week` at
  // first.
  const choices = Object.entries(periods).map(([key, name]) => [
    key,
    { name, selected: key === period },
  ]);
  // The first value is 45 × 1024³ bytes, and the second a little less. The times are in UTC while
  // the formatter puts them in Rome's zone, one hour ahead on that day, so 08:10 reads as 09:10
  // AM.
  return (
    <Card p="md" flexDirection="column">
      <ZoomSelector zoomSelectors={Object.fromEntries(choices)} onSelectorClicked={setPeriod} />
      <TimeSeriesList
        variableUnit="bytes"
        timeSeries={[
          { value: 48_318_382_080, timestamp: '2024-03-05T08:10:00Z' },
          { value: 48_102_211_584, timestamp: '2024-03-05T07:10:00Z' },
        ]}
        timestampFormatter={(time) =>
          formatInTimezone(time, 'Europe/Rome', 'YYYY MMM DD hh:mm A (z)')
        }
      />
    </Card>
  );
}

/**
 * The text is longer than the 90 characters of `maxChar`, so this is the case of a note over its
 * limit.
 */
function Note() {
  return (
    <ShowMore maxChar={90}>
      The rack stands in the cellar behind the kitchen. The key hangs in the porter's lodge; ask for
      Mrs Hale. The lower power strip is not protected.
    </ShowMore>
  );
}

function Boxes() {
  return (
    <div className="gallery-stack">
      <BannerBox
        title="Before you connect the switch"
        iconName="warning"
        color="notice"
        backgroundColor="favourites"
        opacity={0.15}
        p="md"
        gap="xs"
      >
        Its management must be reachable from the collector's network.
      </BannerBox>
      <BannerBox
        title="What this does"
        iconName="alert"
        color="light-blue"
        backgroundColor="light-blue"
        opacity={0.1}
        p="md"
      >
        Every port is read once a minute.
      </BannerBox>
    </div>
  );
}

/**
 * One list serves two of the examples. Its last title ends in a tag, to be seen as letters like
 * the device name above, and `as const` keeps the icon's name a literal type instead of a plain
 * string.
 */
const widgets = ['Printer supplies', 'Power', 'Wi-Fi clients <b>'].map((title) => ({
  title,
  description: 'Of every device that tells it',
  icon: { iconName: 'radio-chart' as const },
  onClick() {},
}));

/**
 * Sets three states side by side: the full list, a compact one with a search, and one that is
 * loading and has no widgets yet.
 */
function Widgets() {
  const [text, search] = useState('');
  // The narrowing happens here, on titles alone; the compact cards receive the list already cut
  // down, together with the text to show in their search.
  const found = widgets.filter(({ title }) => isFoundIn(title, text));
  const heading = { title: 'Add a table', subTitle: 'What your devices tell' };
  return (
    <div className="gallery-columns">
      <WidgetCards {...heading} widgetsList={widgets} />
      <WidgetCards
        {...heading}
        layout="compact"
        widgetsList={found}
        onSearch={search}
        searchText={text}
      />
      <WidgetCards {...heading} widgetsList={[]} loading />
    </div>
  );
}

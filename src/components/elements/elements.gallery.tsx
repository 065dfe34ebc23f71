/*
 * Shows the classic list components in the gallery with made-up data, one small component for each
 * example. The entry maps captions to these components, and the sample things and times stand
 * beside the examples that use them. Callbacks mostly do nothing; they are there because rows look
 * and behave as pressable only when they have one.
 */
import { useState } from 'react';
import { Box } from '@/kit/Box';
import { Card } from '@/kit/Card';
import { SearchInput } from '@/kit/SearchInput';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { HistoryList } from '../classic/history/HistoryList';
import { ListVerticalWire } from '../classic/ListVerticalWire';
import { ElementDevice } from './ElementDevice';
import { ElementPicture } from './ElementPicture';
import { ElementRow } from './ElementRow';
import { ElementsList } from './ElementsList';
import { ElementType } from './ElementType';
import { ElementUnknown } from './ElementUnknown';
import { SelectionBox } from './SelectionBox';

/**
 * The examples are components, not rendered elements, so Choice and Types can keep state of their
 * own.
 */
export const entry: GalleryEntry = {
  name: 'Classic lists',
  use: 'For choosing devices, people and other things of a site together. For devices alone: the device list, which sorts and filters.',
  examples: {
    'Several of them, with a search': Choice,
    'States and what a press does': Rows,
    'Pictures and their marks': Pictures,
    'One of the types, no device yet': Types,
    'Joined rows': Joined,
    'What happened': History,
  },
};

/**
 * Each one tries an edge: markup in a name, which React shows as text, a name too long for its
 * row, and one with neither subtitle nor state, which gets no badge.
 */
const things = [
  { id: 1, name: 'Ann Keller', subTitle: '3 devices', isOnline: true },
  { id: 2, name: '<img src=x onerror=alert(1)>', subTitle: 'Computer', isOnline: false },
  {
    id: 3,
    name: 'Access point in the long corridor between the old building and the warehouse',
    subTitle: '1st floor',
  },
  { id: 4, name: 'Zoë Brandt' },
];

/**
 * Four things against a limit of three leave one behind the button. The array of selected ids is
 * new on each render, but the list compares it by sameValues, so typing in the search does not
 * bring the first selection back.
 */
function Choice() {
  const [searchText, setSearchText] = useState('');
  return (
    <>
      <SearchInput placeholder="Search people" mb="sm" onChange={setSearchText} />
      <Card flexDirection="column">
        <ElementsList
          customObjects={things}
          searchText={searchText}
          orderBy="name"
          limitTo={3}
          filterTitle="Found"
          listTitle="All people"
          accessoryType="checkbox"
          defaultSelectedElements={[2]}
          clickCallback={() => {}}
          emptyListLabel="Nobody here"
        />
      </Card>
    </>
  );
}

/**
 * The first two rows differ in what their action becomes: the rebootable switch offers a reboot,
 * the jammed console a resume. The family shows its own label and no badge, and the unknown device
 * turns null into offline.
 */
function Rows() {
  const row = { icon: 'generic', clickCallback() {} } as const;
  return (
    <Card flexDirection="column">
      <ElementRow {...row} name="Core switch" isOnline isRebootable accessoryType="action" />
      <ElementRow {...row} name="Games console" isJammed accessoryType="action" />
      <ElementRow {...row} name="Edge gateway" isOnRebooting hasAlert accessoryType="detail" />
      <ElementRow {...row} name="Printer" isOnline={false} isSupported accessoryType="detail" />
      <ElementRow name="Family" groupType="FAMILY" clickCallback={() => {}} />
      <ElementUnknown isOnline={null} />
    </Card>
  );
}

/**
 * Both types share one value, so choosing one releases the other. The device below has no id and
 * therefore shows its place holder with a plus.
 */
function Types() {
  const [type, setType] = useState('door');
  return (
    <Card flexDirection="column">
      <ElementType id="door" name="Door" icon="lock" value={type} onChange={setType} />
      <ElementType id="plug" name="Smart plug" icon="plug" value={type} onChange={setType} />
      <ElementDevice placeHolder="Choose a device" clickCallback={() => {}} />
    </Card>
  );
}

/**
 * Without a picture or icon the first two letters stand in, so "eVE" becomes "Ev". Null gives the
 * question mark, and the last one carries all its marks at once.
 */
function Pictures() {
  return (
    <div className="gallery-row">
      <ElementPicture name="eVE" isOnline />
      <ElementPicture name="Printer" icon="generic" isOnline={false} hasAlert />
      <ElementPicture name="Door" icon="generic" isOnline={null} isSupported />
      <ElementPicture name="Ann" isOnline isJammed hasAlert isSupported />
    </div>
  );
}

/**
 * The wire is told the row height and the number of rows, so 34 and 3 must change together with
 * the list items below.
 */
function Joined() {
  return (
    <ul style={{ position: 'relative' }}>
      <ListVerticalWire rowHeight={34} elementNumber={3} />
      {['Edge gateway', 'Core switch', 'AP Reception'].map((name, place) => (
        <Box key={name} Component="li" gap="sm" alignItems="center" style={{ height: 34 }}>
          <SelectionBox isSelected={place < 2} isDisabled={place === 0} />
          {name}
        </Box>
      ))}
    </ul>
  );
}

const face =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"><rect width="99" height="99" fill="teal"/></svg>';
/**
 * Counts back from now in milliseconds: at(2) is 7,200,000 before the present, so the samples
 * never grow old.
 */
const at = (hours: number) => Date.now() - hours * 3_600_000;

/**
 * The entries are not in order of time, at 30, 2, 1 and 31 hours back, and id 1 occurs twice,
 * because an id names the thing and not the event.
 */
function History() {
  return (
    <Card flexDirection="column">
      <HistoryList
        entries={[
          { id: 1, name: 'Core switch', event: 'Came online', isOnline: true, time: at(30) },
          { id: 3, name: 'Phone of Ann', picture: face, event: 'Came home', time: at(2) },
          { id: 2, name: 'AP Reception', event: 'Went offline', isOnline: false, time: at(1) },
          { id: 1, name: 'Core switch', event: 'Went offline', isOnline: false, time: at(31) },
        ]}
        clickCallback={() => {}}
      />
    </Card>
  );
}

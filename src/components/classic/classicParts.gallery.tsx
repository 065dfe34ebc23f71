/*
 * Draws the small parts of classic screens in groups, with fixed sample values. The exported entry
 * maps a caption to a component, and each component renders one group. Where a part reports a new
 * value, its component keeps that value in local state and hands it back on the next render.
 * Presses that have nothing to show here lead to one shared empty handler. The groups share no
 * state.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { CycleButton } from '../buttons/CycleButton';
import { UserGuideButton } from '../buttons/UserGuideButton';
import { DeviceHeader } from '../header/DeviceHeader';
import { TvxTooltip } from '../TvxTooltip';
import { AddButton } from './buttons/AddButton';
import { FlatButton } from './buttons/FlatButton';
import { SquareButton } from './buttons/SquareButton';
import { RebootManagementIcon } from './compositeIcons';
import { FakeSection } from './FakeSection';
import { SearchBar } from './SearchBar';
import { TvxTabs } from './TvxTabs';
import { TvxToggle } from './TvxToggle';

/**
 * The examples can be named above the place where they are written because function declarations
 * are hoisted. As `const` arrows they would throw here while the module loads.
 */
export const entry: GalleryEntry = {
  name: 'Classic parts of screens',
  use: 'For screens that are described with them. Help that fits into a line is a tooltip; a search that has room is always open.',
  examples: {
    'Buttons: the grey one says why': Buttons,
    'Search that unfolds, help that opens once': Openers,
    'Header of a device': Header,
    'Tabs that slide, a switch': Sliding,
    'Stands for a section': Section,
  },
  isDrawnOnce: true,
};

const doNothing = () => {};

/**
 * Several parts stand here twice, plain and then locked, disabled or reduced to an icon, so that
 * both states can be compared side by side. The disabled restart button also carries its reason in
 * `disabledMsg`.
 */
function Buttons() {
  return (
    <div className="gallery-row">
      <AddButton onClick={doNothing}>Add a room</AddButton>
      <FlatButton label="Restart" disabled disabledMsg="The site is offline." />
      <FlatButton label="Choose a filter" leftIcon="filter" rightIcon="arrow-down" />
      <FlatButton label="Choose a filter" leftIcon="filter" onlyIcon />
      <CycleButton onClickFn={doNothing} />
      <CycleButton isLocked onClickFn={doNothing} />
      <SquareButton iconClass="terminal" label="Terminal" onClick={doNothing} />
      <SquareButton iconClass="terminal" label="Terminal" isDisabled onClick={doNothing} />
      <SquareButton
        iconMultilayer={<RebootManagementIcon />}
        label="Restarts"
        isLightVersion
        onClick={doNothing}
      />
      <UserGuideButton />
    </div>
  );
}

function Openers() {
  const [isVisible, setVisible] = useState(false);
  const [text, setText] = useState('');
  // Takes the tooltip out of the tree instead of hiding it. Each visit therefore mounts a new one
  // that starts without the React state of the last, as when somebody leaves a screen and comes
  // back.
  const [isThere, setThere] = useState(false);
  return (
    <div className="gallery-row">
      <SearchBar
        isVisible={isVisible}
        onVisibleChange={setVisible}
        searchText={text}
        searchTextChanged={setText}
      />
      <Button onClick={() => setThere(!isThere)}>
        {isThere ? 'Leave the history' : 'Visit the history'}
      </Button>
      {isThere && (
        <TvxTooltip
          app="gallery"
          tooltipName="history"
          title="Network history"
          buttonLabel="What is this?"
          template={<p>One bar for each hour. Red hours had an outage.</p>}
          additionalTemplate={<p>An outage is counted from the third ping that got no answer.</p>}
        />
      )}
    </div>
  );
}

/**
 * The first header is the crowded case: offline, important, with a long name and every detail
 * filled in. JSX hands on the `<b>` inside the attribute as plain characters, so the name tests
 * how tags in a text are shown. The second leaves out room, vendor and `onEdit`.
 */
function Header() {
  return (
    <Card flexDirection="column">
      <DeviceHeader
        name="Access point in the long corridor behind <b>the warehouse</b>"
        icon="radio-chart"
        isOnline={false}
        isImportant
        ip="192.168.1.20"
        mac="F4:92:BF:10:7C:21"
        vendor="Ubiquiti"
        model="UniFi U6"
        room="Corridor"
        location="1st floor"
        agentName="Riverside Office"
        onEdit={doNothing}
      />
      <DeviceHeader name="Core switch" isOnline ip="192.168.1.2" isNarrowView isDarkMode />
    </Card>
  );
}

function Sliding() {
  // Has to be one of the keys of `tabs` below, so a renamed key must be changed here too.
  const [tab, selectTab] = useState('now');
  const [isOn, setOn] = useState(true);
  return (
    <div className="gallery-stack">
      <TvxTabs
        slideEnabled
        value={tab}
        onChange={selectTab}
        tabs={{
          now: { label: 'Send now', content: 'The report of today' },
          monthly: { label: 'Each month', content: 'On the first day, at 8 AM' },
        }}
      />
      <div>
        <TvxToggle checked={isOn} onChange={() => setOn(!isOn)}>
          Maintenance
        </TvxToggle>
      </div>
    </div>
  );
}

function Section() {
  return <FakeSection isVisible icon="radio-chart" title="Delay" elementsNumber={4} />;
}

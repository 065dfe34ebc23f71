/*
 * Fills one gallery page with samples of what can lie over or beside the application's content.
 * `entry` is the only export; its `examples` map a label to the component that draws the sample.
 * The samples are independent of each other and only pretend to do work. The detachable one holds
 * the rest together: it shows a `Counter` either in the page or in a window of its own, and
 * `Counter` opens a popup, lists, a tooltip and a loader message from wherever it stands.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Tick } from '../../../gallery/Tick';
import { Box } from '../Box';
import { Button } from '../Button';

import { SvgIcon } from '../SvgIcon';
import { Select } from '../select/Select';
import { DropDownButton } from './DropDownButton';
import { globalLoaderService } from './globalLoaderService';
import { KeepAlive, KeepAliveProvider } from './KeepAlive';
import { NewWindow } from './NewWindow';
import { OverlayTrigger } from './OverlayTrigger';
import { Popup } from './Popup';
import { ResizableBox } from './ResizableBox';
import { Tooltip } from './Tooltip';
import { TvxSpinner } from './TvxSpinner';
import { tvxPopup } from './tvxPopup';

/**
 * The samples are named here before they are declared, which works because function declarations
 * are hoisted. Turned into arrow functions in a `const`, they would be read too early and the
 * module would throw while loading.
 */
export const entry: GalleryEntry = {
  name: 'Layers and boxes',
  use: 'A tooltip explains what is there already; nothing in it can be pressed. What people act on goes into a list below a button, or into a popup.',
  examples: {
    Tooltip: Tooltips,
    'Button with a list': Lists,
    'Global loader': Loader,
    'Local spinner': LocalSpinner,
    'Box that folds away': Folding,
    'Window of its own': Detachable,
  },
};

/**
 * One trigger for each side. The buttons hold nothing but an icon, so `aria-label` is what gives
 * them a name.
 */
function Tooltips() {
  return (
    <div className="gallery-row">
      {(['top', 'bottom', 'left', 'right'] as const).map((placement) => (
        <OverlayTrigger
          key={placement}
          placement={placement}
          overlay={<Tooltip>Offline since 14:05, 3 devices behind it</Tooltip>}
        >
          <Button aria-label="Alert">
            <SvgIcon iconName="alert" />
          </Button>
        </OverlayTrigger>
      ))}
    </div>
  );
}

function Lists() {
  return (
    <div className="gallery-row">
      <DropDownButton buttonPlaceholder="Filter by status" placement="bottom-start">
        <Box flexDirection="column" gap="sm" p="md">
          <Tick>Online</Tick>
          <Tick>Offline</Tick>
          <Tick>Not monitored</Tick>
        </Box>
      </DropDownButton>
    </div>
  );
}

function Loader() {
  return (
    <div className="gallery-row">
      <Button
        onClick={() => {
          // Nothing is saved: a timer of 2.5 seconds takes the place of the work, so that the
          // loader can be seen before the success message.
          globalLoaderService.showLoader('Saving');
          setTimeout(() => globalLoaderService.showSuccess('Backup saved'), 2500);
        }}
      >
        Save a backup
      </Button>
      <Button onClick={() => globalLoaderService.showError('Core switch refused the credentials')}>
        Fail
      </Button>
    </div>
  );
}

function LocalSpinner() {
  return <TvxSpinner displaySpinner message="Looking for devices" toggle />;
}

/**
 * The box itself keeps whether it is folded and passes that to the function given as its child, so
 * this sample needs no state.
 */
function Folding() {
  return (
    <ResizableBox style={{ width: 240, height: 120 }} p="md">
      {(isCollapsed) => (isCollapsed ? <SvgIcon iconName="group-sort" /> : 'Floors and rooms')}
    </ResizableBox>
  );
}

function Detachable() {
  // Changed from two sides: by the button and by the window when it is closed. Without
  // `onWindowClosed` the button would still say "Attach" and the content would not return to the
  // page.
  const [isDetached, setDetached] = useState(false);
  // One element for both branches below, with the same `id`. Moving it to another parent would by
  // itself make React mount a new `Counter`, and its count would start at 0 again.
  const content = (
    <KeepAlive id="pings">
      <Counter />
    </KeepAlive>
  );
  // The provider encloses both branches, so it stays mounted while the content changes its place.
  return (
    <KeepAliveProvider>
      <Button mb="sm" onClick={() => setDetached(!isDetached)}>
        {isDetached ? 'Attach' : 'Detach'}
      </Button>
      {isDetached ? (
        <NewWindow
          title="Harbour Hotel"
          placeholder="Shown in a window of its own"
          onWindowClosed={() => setDetached(false)}
        >
          {content}
        </NewWindow>
      ) : (
        content
      )}
    </KeepAliveProvider>
  );
}

/**
 * Built once, outside the component, so each render passes the same array. `index` starts at 0,
 * hence the titles run from "Port 1" to "Port 80".
 */
const ports = [
  {
    key: 'ports',
    items: Array.from({ length: 80 }, (_, index) => ({ title: `Port ${index + 1}` })),
  },
];

/**
 * The count shows whether state outlives a move between the windows. The other controls each bring
 * up something that should appear in the window where they were pressed.
 */
function Counter() {
  const [count, setCount] = useState(0);
  const [isAsking, setAsking] = useState(false);
  return (
    <div className="gallery-row">
      <Button onClick={() => setCount(count + 1)}>{`Pinged ${count} times`}</Button>
      <Button onClick={() => setAsking(true)}>Ask here</Button>
      <Button onClick={() => tvxPopup.error()}>Fail here</Button>
      <Button onClick={() => globalLoaderService.showError('Not pinged')}>Report here</Button>
      <Select aria-label="Port" groups={ports} defaultOption={{ title: 'Any port' }} />
      <Popup.Alert show={isAsking} onCloseClick={() => setAsking(false)} title="In this window" />
      <DropDownButton buttonPlaceholder="Columns">
        <Box flexDirection="column" gap="sm" p="md">
          <Tick>Last seen</Tick>
        </Box>
      </DropDownButton>
      <OverlayTrigger overlay={<Tooltip>In this window too</Tooltip>}>
        <Button>Rest here</Button>
      </OverlayTrigger>
    </div>
  );
}

/*
 * Shows the small cards, tiles, tinted icons and filter badges in the gallery, each under a
 * caption that says when or how they appear. The entry ties captions to components, which draw
 * from fixed data and a few shared constants. Click handlers do nothing; they are there because
 * some parts look or behave differently once they can be pressed.
 */
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Show } from '../../../gallery/Show';
import { SvgIcon } from '../SvgIcon';
import { ActionBadge } from './ActionBadge';
import { ActionBadgeAdd } from './ActionBadgeAdd';
import { MiniCard } from './MiniCard';
import { Tile } from './Tile';
import { CircleSvgIcon, SquareSvgIcon } from './TintedIcon';

/**
 * The components are passed uncalled. Those that use the constants further down read them on
 * rendering, when the whole module has run.
 */
export const entry: GalleryEntry = {
  name: 'Small cards, tiles',
  use: 'For choosing from a catalogue that people look through. For things they know by name: a select or rows.',
  examples: {
    'Out of a catalogue': Full,
    'Hovered, focused': Touched,
    'In a narrow list': Compact,
    'Icons on a tint': Icons,
    Tiles: Tiles,
    'Filters that are on': Filters,
  },
};

/**
 * The drawing has to be encoded: a bare # in its fill colour would start the fragment of the URL
 * and cut the image off there.
 */
const logo = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36"><path d="M8 26 18 9l10 17z" fill="#1f67a3"/></svg>')}`;

/**
 * One card for each face: icon, logo and button, then one that loads and one that is disabled. The
 * title written as markup has to appear letter by letter.
 */
function Full() {
  return (
    <div className="gallery-row" style={{ alignItems: 'stretch' }}>
      <MiniCard
        icon={{ iconName: 'radio-chart' }}
        title="Printer supplies"
        description="Toner, paper and waste of every printer"
        tag="SNMP"
        tagDescription="12 devices"
        onClick={() => {}}
      />
      <MiniCard
        logo={{ url: logo }}
        title="<img src=x onerror=alert(1)>"
        description="A name that somebody chose"
        tag="Script"
        onClick={() => {}}
      />
      <MiniCard
        button={{ iconName: 'plus' }}
        title="Sensor of your own"
        tag="SNMP"
        onClick={() => {}}
      />
      <MiniCard isLoading title="Power" />
      <MiniCard isDisabled icon={{ iconName: 'terminal' }} title="Not in your plan" tag="Script" />
    </div>
  );
}

/**
 * Each state gives one group of three parts, so there are six samples in all.
 */
const states = ['hover', 'focus-visible'] as const;

function Touched() {
  return (
    <div className="gallery-row">
      {states.map((state) => (
        <Show key={state} state={state}>
          <MiniCard icon={{ iconName: 'radio-chart' }} title="Interfaces" onClick={() => {}} />
          <Tile iconName="terminal" title="Terminal" onClick={() => {}} />
          <ActionBadge icon={<SvgIcon iconName="close" />}>Offline</ActionBadge>
        </Show>
      ))}
    </div>
  );
}

/**
 * The width is capped at 420 pixels so that the long title, path and tag meet a limit; on a wide
 * page they might simply fit.
 */
function Compact() {
  return (
    <div className="gallery-stack" style={{ maxWidth: 420 }}>
      <MiniCard
        layout="compact"
        icon={{ iconName: 'radio-chart' }}
        title="Interfaces"
        description="Traffic and errors of each port"
        tag="SNMP"
        tagDescription="4 metrics"
        onClick={() => {}}
      />
      <MiniCard
        layout="compact"
        button={{ iconName: 'plus' }}
        title="Sensor of your own"
        onClick={() => {}}
      />
      <MiniCard layout="compact" logo={{ url: logo }} title="Summit backup" tag="Script" />
      <MiniCard
        layout="compact"
        icon={{ iconName: 'terminal' }}
        title="Temperature and humidity of every rack in the main server room"
        description="/opt/monitoring/scripts/rack-temperature-and-humidity-of-every-single-rack-v2.final"
        tag="Written by Alder & Sons for Riverside Office"
      />
      <MiniCard layout="compact" isLoading title="Power" />
    </div>
  );
}

/**
 * The same names as the keys of iconSizes in TintedIcon. A size added there appears here only when
 * it is listed too.
 */
const sizes = ['tiny', 'small', 'normal', 'big'] as const;

/**
 * Four squares and four circles in their default colours, each set followed by one with a colour
 * of its own. The two lists may share keys, since React compares keys within one array.
 */
function Icons() {
  return (
    <div className="gallery-row">
      {sizes.map((size) => (
        <SquareSvgIcon key={size} size={size} iconName="radio-chart" />
      ))}
      <SquareSvgIcon iconName="warning" color="offline" />
      {sizes.map((size) => (
        <CircleSvgIcon key={size} size={size} iconName="team" />
      ))}
      <CircleSvgIcon iconName="tick" color="online" />
    </div>
  );
}

/**
 * The first two can be pressed and the last two can't, so the clickable class shows beside its
 * absence. The last title is a long name without spaces.
 */
function Tiles() {
  return (
    <div className="gallery-row">
      <Tile iconName="terminal" title="Terminal" onClick={() => {}} />
      <Tile iconName="rebooting" title="Restart" tileColor="light-blue" onClick={() => {}} />
      <Tile iconName="generic" title="No picture" />
      <Tile iconName="generic" title="files-01.riverside.example" />
    </div>
  );
}

/**
 * Badges with an icon and a handler, with an icon and a coloured top border, and with text alone,
 * then the adding badge without and with a text of its own.
 */
function Filters() {
  return (
    <div className="gallery-row">
      <ActionBadge icon={<SvgIcon iconName="close" />} onClick={() => {}}>
        Location: Server room
      </ActionBadge>
      <ActionBadge icon={<SvgIcon iconName="close" />} hasBorderTop borderTopColor="light-blue">
        Offline
      </ActionBadge>
      <ActionBadge>Sites of Alder &amp; Sons</ActionBadge>
      <ActionBadgeAdd onClick={() => {}} />
      <ActionBadgeAdd border="left" color="light-blue" onClick={() => {}}>
        Add a filter
      </ActionBadgeAdd>
    </div>
  );
}

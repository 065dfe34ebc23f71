/*
 * Shows the icons, texts, cells and colours of the kit as examples for the gallery. `entry` pairs
 * a heading with a component that takes no props. Icons and colours are read from the kit's own
 * lists, so a new one turns up here by itself, while sizes, texts and cells are chosen by hand.
 */
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { colorNames, fillColor } from './colors';
import { icons } from './kit.icons';
import { Label } from './Label';
import { type IconName, type IconSize, SvgIcon } from './SvgIcon';
import { TextCell } from './TextCell';

/**
 * The components stand further down; as function declarations they are hoisted and can already be
 * named here.
 */
export const entry: GalleryEntry = {
  name: 'Icons, texts, colours',
  use: 'Texts and colours by their role, so that they are readable on both grounds. An icon that says more than the word beside it needs a name.',
  examples: {
    Icons,
    'Sizes of icons': Sizes,
    Texts,
    'Cells of a table': Cells,
    'Colours, of areas and of texts and icons': Colors,
  },
};

/**
 * `Object.keys` gives plain strings, hence the cast to `IconName`.
 */
function Icons() {
  return (
    <ul className="gallery-icons">
      {Object.keys(icons).map((name) => (
        <li key={name}>
          <SvgIcon iconName={name as IconName} />
          <Label size="small" color="medium-gray" ellipsis>
            {name}
          </Label>
        </li>
      ))}
    </ul>
  );
}

/**
 * Names and numbers mixed: `SvgIcon` turns either into a class, such as `size-tiny` or `size-1`.
 */
const sizes: IconSize[] = ['tiny', 'extra-small', 1, 'small', 2, 3, 4, 6];

/**
 * Without a `color` these icons carry no colour class until the pointer enters; then `offline` is
 * added.
 */
function Sizes() {
  return (
    <div className="gallery-row">
      {sizes.map((size) => (
        <SvgIcon key={size} iconName="radio-chart" size={size} hoverColor="offline" />
      ))}
    </div>
  );
}

/**
 * The last text contains markup as a string, which React writes out as text. Its limit of 260
 * pixels gives the ellipsis something to cut.
 */
function Texts() {
  return (
    <div className="gallery-stack">
      <Label size="huge" fontStyle="bold">
        Riverside Office
      </Label>
      <Label size="big" fontStyle="bold">
        Devices offline, last 7 days
      </Label>
      <Label>AP Reception went offline</Label>
      <Label size="light" color="medium-gray">
        Last seen today at 09:10 AM (CET)
      </Label>
      <Label size="small" color="medium-gray" transform="uppercase">
        Access point
      </Label>
      <Label isLink onClick={() => {}}>
        Core switch, port 7
      </Label>
      <Label ellipsis style={{ maxWidth: 260 }}>
        {'A name with markup in it: <img src=x onerror=alert(1)>'}
      </Label>
    </div>
  );
}

/**
 * A short text, one too long for its column, and a number, which `TextCell` turns into the string
 * "24".
 */
function Cells() {
  return (
    <div className="gallery-columns">
      {['Edge gateway', 'A name that is longer than its column', 24].map((value) => (
        <div key={value}>
          <TextCell value={value} />
        </div>
      ))}
    </div>
  );
}

function Colors() {
  return (
    <ul className="gallery-icons">
      {colorNames.map((name) => (
        <li key={name}>
          <span className="gallery-swatch" style={{ background: fillColor(name) }} />
          <SvgIcon iconName="radio-chart" color={name} />
          <Label size="small" color="medium-gray" ellipsis>
            {name}
          </Label>
        </li>
      ))}
    </ul>
  );
}

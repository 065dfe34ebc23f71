/*
 * Shows the classic controls side by side as one entry of the gallery. Three small components draw
 * a row of samples each, and only the choice of a colour keeps state. The text buttons have no
 * handlers, so pressing them changes nothing.
 */
import { useState } from 'react';
import type { ColorName } from '@/kit/colors';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { ColoredRadio } from '../ColoredRadio';
import {
  ChartFilter,
  CloseCircled,
  DeviceConfigurationFeatureIcon,
  RebootManagementIcon,
  SvgPlugIcon,
} from './compositeIcons';
import { IconButton } from './IconButton';
import { SvgMultilayerIcon } from './SvgMultilayerIcon';
import { TvxButton } from './TvxButton';
import { TvxSvgIcon } from './TvxSvgIcon';

/**
 * The components can be named here before they are written because function declarations are
 * hoisted; as constants they would not be ready yet.
 */
export const entry: GalleryEntry = {
  name: 'Classic controls',
  use: "For screens that are described with them. A new screen takes the kit's own.",
  examples: { Buttons, 'Choice of a colour, icon buttons': Choices, Icons },
};

/**
 * One sample of each type comes first. The next ones leave the type out and so are controls: one
 * without a border, and one whose background turns it dark. The last shows the disabled look.
 */
function Buttons() {
  return (
    <div className="gallery-row">
      <TvxButton type="promote" label="Start the trial" size="big" shadow />
      <TvxButton type="positive" label="Save" icon="tick" iconOnLeft />
      <TvxButton type="negative" label="Remove" />
      <TvxButton type="action" label="Add a note" icon="plus" />
      <TvxButton label="Cancel" />
      <TvxButton label="Later" border="none" />
      <TvxButton label="Open" background="full" radius="less" />
      <TvxButton type="positive" label="Disabled" disabled />
    </div>
  );
}

/**
 * The annotation makes a name that the palette lacks fail to compile.
 */
const colors: ColorName[] = ['light-blue', 'online', 'favourites', 'offline', 'shell'];

/**
 * An undefined colour means that none is chosen, which canBeUnselected allows. The two terminal
 * buttons differ only in being active, and the active one falls back on light blue.
 */
function Choices() {
  const [color, setColor] = useState<ColorName | undefined>('online');
  return (
    <div className="gallery-row">
      {colors.map((name) => (
        <ColoredRadio key={name} color={name} value={color} onChange={setColor} canBeUnselected />
      ))}
      <IconButton iconId="favourite" aria-label="Important" active color="favourites" />
      <IconButton iconId="terminal" aria-label="Terminal" active />
      <IconButton iconId="terminal" aria-label="Terminal" />
    </div>
  );
}

/**
 * Samples of the ways to colour and size an icon. A hexadecimal colour ends up in the style, a
 * palette name goes to the kit's icon. The logo comes once in a named size and once 180 pixels
 * wide, where the height follows from its wide frame. Layers of a multilayer icon carry their own
 * sizes.
 */
function Icons() {
  return (
    <div className="gallery-row">
      <TvxSvgIcon iconId="icon-warning" color="#b8622a" />
      <TvxSvgIcon iconId="warning" size={5} color="offline" />
      <TvxSvgIcon iconId="arrow-right" flip="horizontal" />
      <TvxSvgIcon iconId="logo-full" size="large" />
      <TvxSvgIcon iconId="logo-full" width={180} hexColor="#1f67a3" />
      <SvgMultilayerIcon size="extra-large">
        <TvxSvgIcon iconId="generic" size="extra-large" />
        <TvxSvgIcon iconId="tick" size="tiny" color="online" />
      </SvgMultilayerIcon>
      <ChartFilter />
      <CloseCircled />
      <RebootManagementIcon />
      <SvgPlugIcon />
      <DeviceConfigurationFeatureIcon />
    </div>
  );
}

/*
 * Shows menus and selects in their various states. The exported entry maps captions to components,
 * and each component draws its examples from the constants in this module. The zones serve both
 * the desktop and the phone examples, and the types serve both the select with icons and the bare
 * rows. Only the port and the selected row are state held here; the other selects keep their own
 * choice or get a fixed one.
 */
import { useId, useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Box } from '../Box';
import { DropdownMenu, type MenuGroup } from '../DropdownMenu';
import { InputTitle } from '../InputContainer';
import { SvgIcon } from '../SvgIcon';
import { MobileSelect } from './MobileSelect';
import type { SelectGroup } from './option';
import { Row } from './Row';
import { Select } from './Select';

/**
 * The components are used here before they are declared, which works because function declarations
 * are hoisted. As const arrow functions further down they would throw when the module loads.
 */
export const entry: GalleryEntry = {
  name: 'Menus, selects',
  use: 'A select for one value out of many; for two to four: radio buttons or segments. A menu for actions on a thing; for a single action: a button.',
  examples: {
    'Menu: with a text, with an icon, disabled': Menus,
    'Select: in a form, with icons and a filter, disabled': Selects,
    'On a phone': Phone,
    'Options of an open list': Rows,
  },
};

const actions: MenuGroup[] = [
  {
    key: 'actions',
    items: [
      { title: 'Rename' },
      { title: 'Move to another site' },
      { title: 'Wake up', isDisabled: true },
    ],
  },
  { title: 'Access point', items: [{ title: 'Delete', actionType: 'negative' }] },
];

function Menus() {
  return (
    <div className="gallery-row">
      <DropdownMenu title="Actions" groups={actions} />
      <DropdownMenu
        aria-label="More"
        title={() => <SvgIcon iconName="settings" />}
        groups={actions}
      />
      <DropdownMenu title="Actions" groups={actions} active />
      <DropdownMenu title="Actions" groups={actions} isDisabled />
    </div>
  );
}

const zones: SelectGroup[] = [
  { title: 'Europe', items: [{ title: 'Europe/Rome (CET)' }, { title: 'Europe/London (GMT)' }] },
  { title: 'Asia', items: [{ title: 'Asia/Tokyo (JST)' }] },
];
/**
 * Titles run from Port 1 to Port 400, since place starts at 0. The list is long enough that Port
 * 240, chosen at the start, has to be scrolled to.
 */
const ports = [
  {
    key: 'ports',
    items: Array.from({ length: 400 }, (_, place) => ({ title: `Port ${place + 1}` })),
  },
];
const types: SelectGroup[] = [
  {
    title: 'Network',
    items: [
      { title: 'Access point', iconName: 'radio-chart' },
      { title: 'Gateway', iconName: 'site-explorer' },
    ],
  },
  { title: 'Computers', items: [{ title: '<img src=x onerror=alert(1)>', iconName: 'terminal' }] },
];

function Selects() {
  // The options have no value, so onChange reports a title such as Port 12, and that can go
  // straight back in as the title of the chosen option.
  const [port, setPort] = useState('Port 240');
  const id = useId();
  return (
    <div className="gallery-columns gallery-columns--end">
      <div className="gallery-field">
        <InputTitle htmlFor={id}>Time zone</InputTitle>
        <Select id={id} groups={zones} defaultOption={{ title: 'Time of the site' }} />
      </div>
      <Select
        aria-label="Type"
        Component={TypeFilter}
        groups={types}
        defaultOption={{ title: 'All types' }}
        filterPlaceholder="Search types"
      />
      <Select
        aria-label="Time zone"
        groups={zones}
        value={{ title: 'Asia/Tokyo (JST)' }}
        disabled
      />
      <Select
        aria-label="Port"
        groups={ports}
        value={{ title: port }}
        filterPlaceholder="Search ports"
        onChange={({ target }) => setPort(target.value)}
      />
    </div>
  );
}

/**
 * Gets the title of the choice as its children. Select wraps it in its own button and leaves out
 * its usual arrow, so this draws an arrow itself and must not be a button.
 */
function TypeFilter({ children }: { children?: string }) {
  return (
    <Box alignItems="center" gap="xs" p="sm">
      {children}
      <SvgIcon iconName="arrow-down" size={1} />
    </Box>
  );
}

/**
 * Uses MobileSelect directly, because Select would pick it only on a narrow mobile screen.
 */
function Phone() {
  return (
    <div className="gallery-columns">
      <MobileSelect
        aria-label="Time zone"
        groups={zones}
        defaultOption={{ title: 'Choose', value: '' }}
      />
      <MobileSelect aria-label="Time zone" groups={zones} value={{ title: 'Europe/Rome (CET)' }} />
    </div>
  );
}

/**
 * Both columns share one selected option, but their radio names differ, ending in true or false.
 * Under a single name the browser would let only one radio of the two columns be checked.
 */
function Rows() {
  const id = useId();
  const [selected, setSelected] = useState(types[0]?.items[0]);
  return (
    <div className="gallery-columns">
      {[true, false].map((hasIcons) => (
        <div key={String(hasIcons)}>
          {types.flatMap(({ items }) =>
            items.map((item) => (
              <Row
                key={item.title}
                name={`${id}-${hasIcons}`}
                {...{ item, selected, setSelected, hasIcons }}
              />
            )),
          )}
        </div>
      ))}
    </div>
  );
}

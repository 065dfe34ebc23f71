/*
 * Shows the buttons of the kit in the gallery. The exported entry pairs each caption with a
 * function that draws one example, and can name these functions above their code because function
 * declarations are hoisted. No example passes an `onClick`, so a press here runs no action.
 */
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { Show } from '../../gallery/Show';
import { Button } from './Button';
import { SvgIcon } from './SvgIcon';

export const entry: GalleryEntry = {
  name: 'Button',
  use: 'One primary button a view. To go to another screen: a link. For a state that stays: a toggle.',
  examples: {
    Variants,
    'Hovered, pressed, focused': States,
    'Disabled, loading, selected': Blocked,
    'Second actions: option and navigation': Quiet,
    'Only an icon, small, own width': Sizes,
  },
};

/**
 * Without a variant a button is neutral, as Cancel is. The delete icon brings its own size because
 * Button sets one only on an icon that is its sole child.
 */
function Variants() {
  return (
    <div className="gallery-row">
      <Button variant="positive">Save changes</Button>
      <Button>Cancel</Button>
      <Button variant="negative" leftIcon={<SvgIcon iconName="delete" size="small" />}>
        Delete
      </Button>
      <Button variant="dark">Open the site</Button>
    </div>
  );
}

/**
 * `as const` keeps the literal types; as plain strings they would not fit the `variant` prop.
 */
const variants = ['positive', 'neutral', 'negative', 'dark'] as const;

/**
 * Three states times four variants make twelve buttons, so one more entry in `variants` adds
 * three.
 */
function States() {
  return (
    <div className="gallery-states">
      {(['hover', 'active', 'focus-visible'] as const).map((state) => (
        <Show key={state} state={state}>
          {variants.map((variant) => (
            <Button key={variant} variant={variant}>
              Power-cycle
            </Button>
          ))}
        </Show>
      ))}
    </div>
  );
}

function Blocked() {
  return (
    <div className="gallery-row">
      <Button disabled>Disabled</Button>
      <Button variant="positive" disabled>
        Disabled
      </Button>
      <Button variant="positive" loading>
        Save changes
      </Button>
      <Button loading>Run the speed test</Button>
      <Button selected>Important</Button>
    </div>
  );
}

function Quiet() {
  return (
    <div className="gallery-row">
      <Button type="option">Rename</Button>
      <Button type="option" variant="positive" leftIcon={<SvgIcon iconName="plus" size={1} />}>
        Add a note
      </Button>
      <Button type="option" variant="negative">
        Remove
      </Button>
      <Button type="navigation" rightIcon={<SvgIcon iconName="arrow-right" size={1} />}>
        All 213 devices
      </Button>
      <Button type="navigation" variant="positive">
        History
      </Button>
      <Button type="option" disabled>
        Rename
      </Button>
    </div>
  );
}

/**
 * A lone SvgIcon gets its size from the height: 2 at regular, 1 at small. It has no text, so
 * `aria-label` must name the button. React draws the string with the tag in it as plain
 * characters.
 */
function Sizes() {
  return (
    <div className="gallery-row">
      <Button variant="positive" type="action" aria-label="Add site">
        <SvgIcon iconName="plus" />
      </Button>
      <Button type="action" aria-label="Edit">
        <SvgIcon iconName="edit" />
      </Button>
      <Button type="navigation" aria-label="Close">
        <SvgIcon iconName="close" />
      </Button>
      <Button height="small" aria-label="Sort">
        <SvgIcon iconName="sort" />
      </Button>
      <Button height="small">Show all</Button>
      <Button width={160}>160 px wide</Button>
      <Button width={160}>{'Ping <img src=x onerror=alert(1)>'}</Button>
    </div>
  );
}

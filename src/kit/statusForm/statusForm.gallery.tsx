/*
 * Declares one gallery entry with two examples, text inputs and pickers, each drawn in several
 * states. The entry holds the example components by reference, so they take no props and bring
 * their sample values themselves.
 */
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { FormInput } from './FormInput';
import { FormPicker } from './FormPicker';

/**
 * Texts and Pickers can be named here before their declaration because function declarations are
 * hoisted; as const arrow functions they would throw while the module loads.
 */
export const entry: GalleryEntry = {
  name: 'Fields that show their state',
  use: 'For a single value in a tool bar, without a label. In forms: "Form".',
  examples: {
    'Texts: empty, filled, wrong, disabled': Texts,
    'Pickers: open one, disabled': Pickers,
  },
};

/**
 * The third input counts as wrong because "anna@" has no domain, which a field of type email
 * rejects.
 */
function Texts() {
  return (
    <div className="gallery-columns">
      <FormInput placeholder="Name of the backup" />
      <FormInput initialValue="<b>Core switch</b>" />
      <FormInput initialValue="anna@" inputProps={{ type: 'email' }} />
      <FormInput initialValue="15" suffix="min" initialStatus={{ behaviour: 'disabled' }} />
    </div>
  );
}

/**
 * A disabled picker does not open, so the content of the last one is there only to fill its
 * children.
 */
function Pickers() {
  return (
    <div className="gallery-columns">
      <FormPicker aria-label="Period" placeholder="Choose a period">
        <p style={{ padding: 16 }}>Anything that is chosen from</p>
      </FormPicker>
      <FormPicker aria-label="Device" value="42" displayedValue="Core switch">
        <p style={{ padding: 16 }}>Core switch</p>
      </FormPicker>
      <FormPicker
        aria-label="Site"
        placeholder="Choose a site"
        initialStatus={{ behaviour: 'disabled' }}
      >
        Never seen
      </FormPicker>
    </div>
  );
}

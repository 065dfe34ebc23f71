/*
 * Puts check boxes, radios and toggles side by side in their states, then together with titles,
 * descriptions and an error. The entry maps each caption to the function that draws it. Most
 * controls get fixed props; one check box and one toggle hold their value in state and answer to a
 * press.
 */
import { useId, useState } from 'react';
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { Show } from '../../gallery/Show';
import { Checkbox } from './Checkbox';
import { InputContainer, InputDescription, InputError, InputTitle } from './InputContainer';
import { Radio } from './Radio';
import { Toggle } from './Toggle';

export const entry: GalleryEntry = {
  name: 'Check boxes, radios, toggles',
  use: 'A check box for what is sent with a form, a toggle for what takes effect at once, radio buttons for one of a few.',
  examples: {
    'Check box: off, on, partly, hovered, focused, disabled, loading': Checkboxes,
    'Radio: off, on, disabled': Radios,
    'Toggle: off, on, with an icon, with a text, disabled, loading': Toggles,
    'With texts': WithTexts,
  },
};

function Checkboxes() {
  // Belongs to the box named "On" alone. The others are controlled by fixed props, so a press on
  // "Off" leaves it unchecked.
  const [isOn, setOn] = useState(true);
  return (
    <div className="gallery-row">
      <Checkbox aria-label="Off" />
      <Checkbox aria-label="On" checked={isOn} onChange={() => setOn(!isOn)} />
      <Checkbox aria-label="Partly" indeterminate />
      <Checkbox aria-label="Hovered" hovered />
      <Show state="focus-visible">
        <Checkbox aria-label="Focused" checked />
      </Show>
      <Checkbox aria-label="Disabled" disabled />
      <Checkbox aria-label="Disabled and on" disabled checked />
      <Checkbox aria-label="Loading" loading />
    </div>
  );
}

function Radios() {
  return (
    <div className="gallery-row">
      <Radio aria-label="Off" />
      <Radio aria-label="On" checked />
      <Radio aria-label="Disabled" disabled />
      <Radio aria-label="Disabled and on" disabled checked />
    </div>
  );
}

function Toggles() {
  // Starts on, and turns with each press of "Wake on LAN": the handler negates this value and
  // doesn't read the event.
  const [isOn, setOn] = useState(true);
  return (
    <div className="gallery-row">
      <Toggle aria-label="Off" />
      <Toggle aria-label="Wake on LAN" checked={isOn} onChange={() => setOn(!isOn)} />
      <Toggle aria-label="With an icon" checked icon="tick" />
      <Toggle aria-label="With an icon, off" icon="close" />
      <Toggle aria-label="With a text" checked text="Auto" />
      <Toggle aria-label="Disabled" disabled />
      <Toggle aria-label="Disabled and on" disabled checked />
      <Toggle aria-label="Loading" checked loading />
    </div>
  );
}

/**
 * A title is tied to its control by the same value in `id` and `htmlFor`, so a press on the text
 * reaches the control. In the last example `disabled` stands only on the container, which switches
 * off the toggle inside.
 */
function WithTexts() {
  // One prefix for three ids, unique to each drawing, so that this example can stand twice on a
  // page without a title reaching the wrong control.
  const id = useId();
  return (
    <div className="gallery-stack">
      <InputContainer>
        <Checkbox id={`${id}tell`} checked />
        <InputContainer.Text>
          <InputTitle htmlFor={`${id}tell`}>Tell the people on site</InputTitle>
          <InputDescription>14 people are connected to this access point.</InputDescription>
        </InputContainer.Text>
      </InputContainer>
      <InputContainer>
        <Radio id={`${id}window`} checked />
        <InputContainer.Text>
          <InputTitle htmlFor={`${id}window`}>Between 2 AM and 4 AM</InputTitle>
          <InputDescription>Time of the site, Europe/Rome.</InputDescription>
        </InputContainer.Text>
        <InputError>The maintenance window overlaps with the backup.</InputError>
      </InputContainer>
      <InputContainer disabled>
        <Toggle id={`${id}wake`} checked />
        <InputContainer.Text>
          <InputTitle htmlFor={`${id}wake`}>Wake on LAN</InputTitle>
          <InputDescription>The collector must be on the same network.</InputDescription>
        </InputContainer.Text>
      </InputContainer>
    </div>
  );
}

/*
 * Shows the text inputs of the kit in their states: filled, empty, wrong, disabled, read-only,
 * bare and as a search. Most examples pass fixed values and no handler; the site name is the one
 * that keeps its value in state, so that its error can come and go.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { Show } from '../../gallery/Show';
import { Input } from './Input';
import { LowercaseField } from './LowercaseField';
import { SearchInput } from './SearchInput';
import { TextField } from './TextField';

export const entry: GalleryEntry = {
  name: 'Text inputs',
  use: 'A text field on its own; in a form a field gives it label, hint and error. For text that filters a list: the search.',
  examples: {
    'Filled, empty, with a hint': Filled,
    'Wrong, disabled, only to read': Wrong,
    'Without a label: hovered, focused, focused and wrong': Bare,
    Search,
  },
};

/**
 * Clearing the site name makes `!name` true, which brings up the error frame and the default
 * message. The fields without a `value` keep what is typed by themselves.
 */
function Filled() {
  const [name, setName] = useState('Riverside Office');
  return (
    <div className="gallery-columns">
      <TextField
        label="Site name"
        required
        value={name}
        onChange={({ target }) => setName(target.value)}
        error={!name}
      />
      <TextField label="Location" />
      <LowercaseField label="Host, without capitals" />
      <TextField label="Address" placeholder="10.0.4.0/24" />
      <TextField label="Replaced on" type="date" />
    </div>
  );
}

/**
 * A fixed `value` is where `TextField` starts, so the e-mail can still be edited although nothing
 * listens. The maker's markup is the plain value of an input and appears as typed.
 */
function Wrong() {
  return (
    <div className="gallery-columns">
      <TextField label="E-mail" value="maria@" error errorMessage="Enter a complete address" />
      <TextField label="Hardware address" value="F4:92:BF:10:7C:21" disabled />
      <TextField label="Maker" value="<img src=x onerror=alert(1)>" readOnly />
    </div>
  );
}

/**
 * These inputs have no visible label, so `aria-label` names them. 70000 lies above the highest
 * port, 65535, but nothing here checks that: `error` is set by hand.
 */
function Bare() {
  return (
    <div className="gallery-columns">
      <Show state="hover">
        <Input aria-label="Port" type="number" noArrows defaultValue={8291} />
      </Show>
      <Show state="focus-visible">
        <Input aria-label="Port" defaultValue="8291" />
        <Input aria-label="Port" defaultValue="70000" error />
      </Show>
    </div>
  );
}

/**
 * The same search empty, filled, and filled while `loading` is set.
 */
function Search() {
  return (
    <div className="gallery-columns">
      <SearchInput placeholder="Search by name or address" />
      <SearchInput placeholder="Search" value="printer" />
      <SearchInput placeholder="Search" value="10.0.4" loading />
    </div>
  );
}

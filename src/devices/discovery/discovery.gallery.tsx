/*
 * Shows the toggle row in the gallery twice, once disabled and once together with the question
 * before suspending. `Discovery` joins the two through local state: a press on the active row only
 * opens the question, and a press on the suspended one switches it on directly.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { SuspendConfirmPopup } from './SuspendConfirmPopup';
import { ToggleRow } from './ToggleRow';

export const entry: GalleryEntry = {
  name: 'What works by itself',
  use: 'For features deployed apart: a row that tells whether something is active, and the question before it is suspended.',
  examples: {
    'Asks before it is suspended': Discovery,
    Disabled: () => (
      <ToggleRow iconName="devices" title="Device discovery" value disabled onChange={() => {}} />
    ),
  },
};

function Discovery() {
  // Kept apart from `isAsking`, so the row stays active while the question is open and dismissing
  // it has nothing to undo.
  const [isActive, setActive] = useState(true);
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <ToggleRow
        iconName="devices"
        title="Device discovery"
        value={isActive}
        onChange={() => (isActive ? setAsking(true) : setActive(true))}
      />
      <SuspendConfirmPopup
        title="Stop finding new devices?"
        content="They are no longer listed."
        show={isAsking}
        onCloseClick={() => setAsking(false)}
        onConfirm={() => {
          setActive(false);
          // Lets the popup call `onCloseClick`, which clears `isAsking`; with false the question
          // would stay open.
          return true;
        }}
      />
    </>
  );
}

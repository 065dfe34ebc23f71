/*
 * Shows the modal in the gallery in four situations: with a question over it, opened from a list,
 * as high as its content, and in the classic form. The first three hold their own show flag and
 * pass it down, while the classic one is opened by a call.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Tick } from '../../../gallery/Tick';
import { Box } from '../Box';
import { Button } from '../Button';
import { TextField } from '../TextField';
import { DropDownButton } from './DropDownButton';
import { Modal } from './Modal';
import { ModalContent, ModalFooter, ModalHeader, ModalHeading } from './ModalParts';
import { Popup } from './Popup';
import { tvxModal } from './tvxModal';

export const entry: GalleryEntry = {
  name: 'Modal',
  use: 'For a task that takes a while and leads back here. For a question: a popup. To look at details beside a table: the side panel.',
  examples: {
    'With a popup over it': WithPopup,
    'Opened from a list': FromList,
    'As high as its content': Low,
    Classic,
  },
  isDrawnOnce: true,
};

/**
 * The last name contains markup. React writes strings as text, so it has to appear in the list
 * letter by letter.
 */
const devices = ['Core switch', 'AP Reception', 'Files-01', '<img src=x onerror=alert(1)>'];
/**
 * Thirty rows whose last number runs from 10 to 39. Names repeat by the remainder: row 5 of a
 * count from 0 gets devices[1], 'AP Reception'.
 */
const addresses = Array.from({ length: 30 }, (_, index) => `10.0.4.${index + 10}`);

/**
 * Two flags, one for the modal and one for the question over it. Cancel only raises the question,
 * whereas Merge and the modal's own closing end it directly.
 */
function WithPopup() {
  const [show, setShow] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  return (
    <>
      <Button onClick={() => setShow(true)}>Merge devices</Button>
      <Modal show={show} onCloseClick={() => setShow(false)} title="Merge devices">
        <ModalHeader flexWrap="wrap" justifyContent="space-between" alignItems="flex-end" gap="md">
          <ModalHeading
            title="Which of them are one device?"
            subTitle="A device with two network cards shows up twice."
          />
          <DropDownButton buttonPlaceholder="Only these">
            <Box flexDirection="column" gap="sm" p="md">
              <Tick>Switches</Tick>
              <Tick>Access points</Tick>
            </Box>
          </DropDownButton>
        </ModalHeader>
        <ModalContent display="block">
          {addresses.map((address, index) => (
            <p key={address}>{`${devices[index % devices.length]} · ${address}`}</p>
          ))}
        </ModalContent>
        <ModalFooter>
          <Button onClick={() => setLeaving(true)}>Cancel</Button>
          <Button variant="positive" onClick={() => setShow(false)}>
            Merge
          </Button>
        </ModalFooter>
        <Popup.Confirm
          show={isLeaving}
          onCloseClick={() => setLeaving(false)}
          title="Leave without merging?"
          primaryButton={
            <Button
              onClick={() => {
                // Both have to be cleared. The flags live outside the modal, so a question left at
                // true would still be set when the modal is next opened.
                setLeaving(false);
                setShow(false);
              }}
            >
              Leave
            </Button>
          }
        />
      </Modal>
    </>
  );
}

/**
 * Puts the whole example, flags included, into the content of a list. The list is not told to
 * close on inner presses, so opening the modal does not close it that way.
 */
function FromList() {
  return (
    <DropDownButton buttonPlaceholder="More">
      <Box flexDirection="column" gap="sm" p="md">
        <WithPopup />
      </Box>
    </DropDownButton>
  );
}

/**
 * The content is a single field, which makes the effect of heightFitContent visible.
 */
function Low() {
  const [show, setShow] = useState(false);
  return (
    <>
      <Button onClick={() => setShow(true)}>Add a note</Button>
      <Modal show={show} onCloseClick={() => setShow(false)} title="Add a note" heightFitContent>
        <ModalContent display="block">
          <TextField label="Note" placeholder="What happened?" />
        </ModalContent>
        <ModalFooter>
          <Button variant="positive" onClick={() => setShow(false)}>
            Save
          </Button>
        </ModalFooter>
      </Modal>
    </>
  );
}

/**
 * Needs no flag and no element of its own beside the button: tvxModal.new takes the title and
 * content as options.
 */
function Classic() {
  return (
    <Button
      onClick={() =>
        tvxModal.new({ title: 'Devices', contentTemplate: <p>7 devices push their data.</p> })
      }
    >
      Full screen
    </Button>
  );
}

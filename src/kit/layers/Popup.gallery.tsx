/*
 * Shows the popups in the gallery, each behind a button that opens it. Two styles stand side by
 * side: `Popup` components whose `show` is held by an `Opener`, and `tvxPopup` calls that open
 * from a click without any state here. The actions are examples: the confirming buttons of the
 * components just close their popup.
 */
import { type ReactNode, useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Tick } from '../../../gallery/Tick';
import { Button } from '../Button';

import { TextField } from '../TextField';
import { Popup } from './Popup';
import { tvxPopup } from './tvxPopup';

/**
 * The keys of `examples` differ from the function names where a label needs more than one word.
 * The functions can be named here, above their definitions, because function declarations are
 * hoisted.
 */
export const entry: GalleryEntry = {
  name: 'Popup',
  use: 'For a question with an answer or two, or a form of a few fields. For more: a modal. For news that nobody has to answer: a banner.',
  examples: { Confirm, Delete, 'With a form': Config, Alerts, 'Of classic screens': Classic },
  isDrawnOnce: true,
};

interface OpenerProps {
  label: string;
  /**
   * A function rather than elements, so that each example can hand `show` and `onCloseClick` both
   * to its popup and to the button inside it.
   */
  children(popup: { show: boolean; onCloseClick(): void }): ReactNode;
}

/**
 * Calls `children` on every render, also while `show` is false. The popup therefore stays in the
 * tree and learns that it is to close, instead of vanishing with its opener's state.
 */
function Opener({ label, children }: OpenerProps) {
  const [show, setShow] = useState(false);
  return (
    <>
      <Button onClick={() => setShow(true)}>{label}</Button>
      {children({ show, onCloseClick: () => setShow(false) })}
    </>
  );
}

/**
 * Spreading `popup` passes `show` and `onCloseClick` in one go; the confirming button uses the
 * same `onCloseClick`, so confirming and cancelling end alike here. The `Tick` is passed as a
 * child, which shows that a question can carry a choice of its own.
 */
function Confirm() {
  return (
    <Opener label="Power-cycle port 7">
      {(popup) => (
        <Popup.Confirm
          {...popup}
          variant="positive"
          title="Power-cycle port 7?"
          message="AP Reception is switched off for 10 seconds. 14 people are connected to it."
          primaryButton={<Button onClick={popup.onCloseClick}>Power-cycle</Button>}
        >
          <Tick>Tell the people on site</Tick>
        </Popup.Confirm>
      )}
    </Opener>
  );
}

/**
 * The same component without children, with a `subTitle` in place of a `message` and an icon of
 * its own.
 */
function Delete() {
  return (
    <Opener label="Delete a site">
      {(popup) => (
        <Popup.Confirm
          {...popup}
          variant="negative"
          icon="delete"
          title="Delete Riverside Office?"
          subTitle="34 devices and their history go with it."
          primaryButton={<Button onClick={popup.onCloseClick}>Delete</Button>}
        />
      )}
    </Opener>
  );
}

function Config() {
  // Held outside the popup, so a name that was changed is still there after closing and opening
  // again; it begins anew when the example itself is mounted anew.
  const [name, setName] = useState('Before the firmware update');
  return (
    <Opener label="Name a backup">
      {(popup) => (
        <Popup.Config
          {...popup}
          icon="edit"
          title="Name this configuration"
          subTitle="Core switch, 12:04 PM (CET)"
          primaryButton={<Button onClick={popup.onCloseClick}>Back up now</Button>}
        >
          <TextField label="Name" value={name} onChange={({ target }) => setName(target.value)} />
        </Popup.Config>
      )}
    </Opener>
  );
}

/**
 * Two edge cases. The first gives no title or message, so what it shows is up to `Popup.Alert`.
 * The second has a tag inside a plain string as its title, to show how a name with markup is
 * drawn.
 */
function Alerts() {
  return (
    <div className="gallery-row">
      <Opener label="A failure without a text">
        {(popup) => <Popup.Alert {...popup} variant="negative" />}
      </Opener>
      <Opener label="A name with markup">
        {(popup) => (
          <Popup.Alert
            {...popup}
            variant="positive"
            icon="tick"
            title="<img src=x onerror=alert(1)>"
            message="Is monitored from now on."
          />
        )}
      </Opener>
    </div>
  );
}

function Classic() {
  // In the sorting example `orderBy` has to match the `property` of an option, not its `name`:
  // `status` selects the second of the three. `tvxPopup.error` is called without arguments, so its
  // wording comes from the popup itself.
  return (
    <div className="gallery-row">
      <Button
        onClick={() =>
          tvxPopup.confirm({
            type: 'negative',
            iconClass: 'notice2',
            title: 'Restart the controller?',
            subTitle: 'Every access point of Harbour Hotel is offline for about 4 minutes.',
            okText: 'Restart',
            okType: 'tvx-destructive',
            userGuideLink: 'https://example.com/restart',
          })
        }
      >
        Confirm
      </Button>
      <Button
        onClick={() =>
          tvxPopup.custom({
            title: 'Turn alerts off?',
            buttons: [
              { text: 'For an hour', type: 'tvx-positive' },
              { text: 'Until I turn them on', type: 'tvx-neutral' },
              { text: 'Cancel', type: 'tvx-neutral' },
            ],
          })
        }
      >
        Three buttons
      </Button>
      <Button
        onClick={() =>
          tvxPopup.sorting({
            sortingByOptions: [
              { property: 'name', name: 'Name' },
              { property: 'status', name: 'Status' },
              { property: 'last_seen', name: 'Last seen' },
            ],
            sortingOptionsSelected: { orderBy: 'status', reverse: false },
          })
        }
      >
        Sorting
      </Button>
      <Button
        onClick={() =>
          tvxPopup.customFlat({
            iconClass: 'tick-stroke',
            title: 'Report sent',
            subTitle: 'We answer within one working day.',
            buttons: [{ text: 'OK', type: 'secondary' }],
          })
        }
      >
        Flat
      </Button>
      <Button onClick={() => tvxPopup.error()}>Failure</Button>
      <Button
        onClick={() =>
          tvxPopup.alert({ title: 'Invitation refused', showSupportMail: true, closeIcon: true })
        }
      >
        With the support address
      </Button>
    </div>
  );
}

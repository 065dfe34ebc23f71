/*
 * Shows the message banner in its variants, with markup and with texts beyond the limits. The
 * entry maps a caption to each example component, and the examples are plain renders without
 * state.
 */
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { MessageBanner } from './MessageBanner';
import { markup } from './markup';

/**
 * Names the components before their declarations, which works because function declarations are
 * hoisted; as const arrow functions they would throw when the module loads.
 */
export const entry: GalleryEntry = {
  name: 'Message banners',
  use: 'For news that belongs to a place on the screen. For news about the whole site: the strip above it. For an answer to a press: a toast.',
  examples: {
    Meanings,
    'Links, actions, a button': Marked,
    'Too long, and names with markup': Long,
  },
};

function Meanings() {
  return (
    <div className="gallery-stack">
      <MessageBanner
        variant="negative"
        titleIconName="warning"
        titleText="2 of 14 devices were not changed"
        description="Core switch and files-01 refused the new credentials."
      />
      <MessageBanner
        variant="warning"
        titleIconName="alert"
        titleText="The controller answers slowly"
        description="Its devices may show an older state."
      />
      <MessageBanner
        variant="success"
        titleIconName="tick"
        titleText="The script has no errors"
        description="Saved 2 mins ago"
      />
      <MessageBanner
        variant="positive"
        titleIconName="rebooting"
        titleText="Sensors are read every minute from now on"
      />
      <MessageBanner titleText="Nobody gets these alerts" description="Add a person or a board." />
    </div>
  );
}

/**
 * The word "edit" in the onclick is a name, not a script: it is looked up in messageActions. The
 * inserted name is escaped by markup, so its i tags appear as letters within the bold text.
 */
function Marked() {
  return (
    <div className="gallery-stack">
      <MessageBanner
        variant="negative"
        titleIconName="warning"
        titleText="Scripts have failed"
        description={markup`Look at them <a href="https://tarvex.example/scripts">here</a>`}
        button={{ iconName: 'close', label: 'Close', onClick: () => {} }}
      />
      <MessageBanner
        titleText="The controller could not be reached"
        description={markup`<b>${'<i>North</i> wing'}</b> refused the password.<br><u onclick="edit">Change it</u>`}
        messageActions={{ edit: () => {} }}
      />
    </div>
  );
}

/**
 * Both texts are plain strings, so the img tag is shown as letters. The title has 67 characters
 * against a limit of 50 and ends after "connect to t"; the description has 135 against 120 and
 * keeps 118.
 */
function Long() {
  return (
    <div className="gallery-stack">
      <MessageBanner
        width={320}
        titleText="<img src=x onerror=alert(1)> cannot connect to the cloud controller"
        description="The certificate of the controller has expired. Renew it on the controller itself, then connect it here again with the same credentials."
      />
    </div>
  );
}

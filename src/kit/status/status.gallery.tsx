/*
 * Shows the status and progress components in their main states, one function for each example.
 * The entry gathers these functions under the titles they are shown with. The examples keep no
 * state, and their press handlers do nothing. Times are counted back from the moment of rendering,
 * so the badges show the same ages whenever the page is opened.
 */
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Label } from '../Label';
import { CircularProgressBar } from './CircularProgressBar';
import { ProgressBar } from './ProgressBar';
import { ProgressBarCard } from './ProgressBarCard';
import { StatusBadge } from './StatusBadge';
import { StatusBanner } from './StatusBanner';
import { StatusBar } from './StatusBar';

/**
 * The examples are function declarations and therefore usable before the lines that define them.
 * As arrow functions in constants they would throw here while the module loads.
 */
export const entry: GalleryEntry = {
  name: 'Status, progress',
  use: 'For how a thing is now, always in a word too. For how it was over time: a chart.',
  examples: {
    'Online or offline, and since when': Badges,
    'Strip under the header of a screen': Strips,
    'Bars with one line': Bars,
    'Progress: linked, disabled, unknown, full': Progress,
    Ring: Rings,
    Allowances,
  },
};

/**
 * In milliseconds, so 9000 minutes are six and a quarter days back.
 */
const minutesAgo = (minutes: number) => Date.now() - minutes * 60_000;

/**
 * The third badge brings its own status and needs no flag. The last has no time and shows the icon
 * alone.
 */
function Badges() {
  return (
    <div className="gallery-row">
      <StatusBadge isOnline lastStatusChange={minutesAgo(0)} />
      <StatusBadge isOnline lastStatusChange={minutesAgo(9000)} />
      <StatusBadge
        status={{ word: 'Was online', iconName: 'online', variant: 'neutral' }}
        lastStatusChange={minutesAgo(9000)}
      />
      <StatusBadge isOnline={false} lastStatusChange={minutesAgo(42)} />
      <StatusBadge isOnline={false} />
    </div>
  );
}

/**
 * Plain strings get their ellipsis from the banner; the last strip passes a label of its own,
 * which is left as it is. Having no variant, that strip also shows the idle icon in place of the
 * warning.
 */
function Strips() {
  return (
    <div className="gallery-stack">
      <StatusBanner
        variant="negative"
        firstRow="The site is offline"
        secondRow="since 2026 Dec 23 03:07 PM (GMT). You see the last known state."
      />
      <StatusBanner
        variant="notice"
        firstRow="The site answers with delays"
        secondRow="Write to us if it stays so"
      >
        <a href="#support">Write to us</a>
      </StatusBanner>
      <StatusBanner variant="negative-faded" firstRow="The site does not look for new devices" />
      <StatusBanner
        firstRow={
          <Label color="light-blue" ellipsis>
            Warehouse 4 is being set up. This takes a few minutes.
          </Label>
        }
      />
    </div>
  );
}

/**
 * `as const` keeps the literal types; widened to `string`, they would not fit the `variant` prop.
 */
const variants = ['neutral', 'positive', 'success', 'warning', 'negative'] as const;

function Bars() {
  return (
    <div className="gallery-stack">
      {variants.map((variant) => (
        <StatusBar key={variant} variant={variant}>
          1,022 of 4,094 addresses of this network are monitored
        </StatusBar>
      ))}
    </div>
  );
}

/**
 * The text that is no number gives the dash, and "42.456" is shown as "42.5 %". The last bar has
 * no visible text and carries "80 %" as its label.
 */
function Progress() {
  return (
    <div className="gallery-stack" style={{ maxWidth: 320 }}>
      <ProgressBar filledPercentage={64} />
      <ProgressBar filledPercentage="42.456" active onLabelClick={() => {}} />
      <ProgressBar filledPercentage={100} fillColor="offline" />
      <ProgressBar filledPercentage={31} disabled />
      <ProgressBar filledPercentage="not read yet" />
      <ProgressBar filledPercentage={80} showPercentage={false} fillColor="online" />
    </div>
  );
}

/**
 * At 0 only the trail is drawn; at 100 the dash offset is 0 and the ring is closed.
 */
function Rings() {
  return (
    <div className="gallery-row">
      {[0, 25, 64, 100].map((percentage) => (
        <CircularProgressBar key={percentage} strokeWidth={8} percentage={percentage} />
      ))}
    </div>
  );
}

/**
 * 312 of 500 fills 62.4 per cent in the normal colour; 10 of 10 reaches the default threshold and
 * changes colour. The last card has neither counts nor handler, so it shows "0/0" and no button.
 */
function Allowances() {
  return (
    <div className="gallery-stack" style={{ maxWidth: 320 }}>
      <ProgressBarCard
        title="Metrics of this site"
        subTitle="Sensors"
        quantity={312}
        maxQuantity={500}
        onClick={() => {}}
      />
      <ProgressBarCard subTitle="Dashboards" quantity={10} maxQuantity={10} onClick={() => {}} />
      <ProgressBarCard subTitle="Scripts" />
    </div>
  );
}

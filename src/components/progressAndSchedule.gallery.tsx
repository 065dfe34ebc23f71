/*
 * Shows usage bars, dials and days of a schedule with fixed figures. `entry` ties each caption to
 * a component below, and the variants of an example differ only in their props.
 */
import type { GalleryEntry } from '../../gallery/galleryEntry';
import {
  TvxCircularProgressBar,
  TvxCircularProgressBarFilled,
} from './progress/TvxCircularProgressBar';
import { TvxProgressBar } from './progress/TvxProgressBar';
import { ScheduleDayInterval } from './schedule/ScheduleDayInterval';

export const entry: GalleryEntry = {
  name: 'Usage, dials, schedule',
  use: 'A usage bar where being full is a warning; for any other share: a progress bar. A dial for one figure that matters most.',
  examples: {
    'Usage: 12, 55, 100 %': Usage,
    'Dials, one without its figure yet': Dials,
    'A week': Week,
  },
};

/**
 * Step 11, 54 and 99 of 99: the first bar is still almost blue, the last has reached the pink end.
 */
function Usage() {
  return (
    <div className="gallery-stack" style={{ maxWidth: 320 }}>
      {[12, 55, 100].map((usage) => (
        <TvxProgressBar
          key={usage}
          percentageUsage={usage}
          startGradientTop="rgb(84, 178, 255)"
          startGradientBottom="rgb(67, 142, 204)"
          endGradientTop="rgb(232, 97, 176)"
          endGradientBottom="rgb(205, 50, 120)"
        />
      ))}
    </div>
  );
}

/**
 * The ring and the figure are independent: 38 ms stands in a ring filled to 25 %. The empty text
 * of the last dial brings the spinner instead of a ring.
 */
function Dials() {
  const dial = { sizeInPx: 120, progressWidth: 8 };
  return (
    <div className="gallery-row">
      <TvxCircularProgressBar {...dial} progressPerc={25} infoText={38} unit="ms" />
      <TvxCircularProgressBarFilled {...dial} progressPerc={80} infoText="942" unit="Mbps" />
      <TvxCircularProgressBar {...dial} progressPerc={0} infoText="" />
    </div>
  );
}

const intervals = [
  { id: 1, start: '13:00', end: '14:30', current: true },
  { id: 2, start: '21:00', end: '06:30', nextDay: true },
];

/**
 * Only the first day has a callback and thus buttons for removal; the empty one shows a dash.
 */
function Week() {
  return (
    <div>
      <ScheduleDayInterval weekDay={0} intervals={intervals} deleteCallback={() => {}} />
      <ScheduleDayInterval weekDay={1} intervals={[]} />
      <ScheduleDayInterval weekDay={2} intervals={intervals} disabled />
    </div>
  );
}

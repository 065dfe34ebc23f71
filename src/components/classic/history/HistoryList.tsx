/*
 * Sorts the entries by time and draws a row for each, with a heading wherever a new day begins.
 * The remaining props go to every row unchanged.
 */
import { Fragment } from 'react';
import { dateText } from '@/platform/dates';
import { type HistoryElement, type HistoryEntry, HistoryRow } from './HistoryRow';
import '../../elements/ElementsList.css';

interface HistoryListProps {
  entries: readonly HistoryEntry[];
  showDeviceGroup?: boolean;
  clickCallback?: (element: HistoryElement) => void;
}

/** What happened to the devices of a site, day by day, the latest first. */
export function HistoryList({ entries, ...row }: HistoryListProps) {
  // `toSorted` leaves the caller's list as it was. Entries without a time count as 0 and sink
  // below later ones.
  const latestFirst = entries.toSorted((a, b) => timeOf(b) - timeOf(a));
  return latestFirst.map((entry, place) => {
    const day = dayOf(entry);
    // Comparing with the neighbour is enough, since sorting puts entries of one day together.
    const before = latestFirst[place - 1];
    return (
      <Fragment key={`${entry.id} ${timeOf(entry)} ${entry.event}`}>
        {(!before || dayOf(before) !== day) && <h4 className="tvx-elements__group">{day}</h4>}
        <HistoryRow {...entry} {...row} />
      </Fragment>
    );
  });
}

const timeOf = ({ time }: HistoryEntry): number => new Date(time ?? 0).getTime();
const dayOf = ({ time }: HistoryEntry): string => dateText(time);

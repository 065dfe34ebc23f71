/*
 * Lays out up to two labelled values as a description list, or draws nothing when none is left to
 * show.
 */
import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import './TileFigures.css';

export interface TileFiguresProps {
  leftDataLabel?: string | undefined;
  leftDataValue?: ReactNode;
  rightDataLabel?: string | undefined;
  rightDataValue?: ReactNode;
  /**
   * Leaves the right figure out even when it has a value.
   */
  hideRightData?: boolean;
}

/** Two figures that belong together, such as the speed to and from the Internet. */
export function TileFigures({
  leftDataLabel,
  leftDataValue,
  rightDataLabel,
  rightDataValue,
  hideRightData = false,
  highlightData,
}: TileFiguresProps & { highlightData: boolean }) {
  const left = { label: leftDataLabel, value: leftDataValue };
  const right = { label: rightDataLabel, value: rightDataValue };
  // The loose comparison drops null and undefined but keeps 0, so a measured zero is still shown.
  // With only a right value the list has one entry.
  const figures = (hideRightData ? [left] : [left, right]).filter(({ value }) => value != null);
  if (figures.length === 0) return null;
  return (
    <dl
      className={classNames('tvx-tile-figures', highlightData && 'tvx-tile-figures--highlighted')}
    >
      {figures.map(({ label, value }) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}

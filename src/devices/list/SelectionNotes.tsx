import { useMemo } from 'react';
import { Label } from '@/kit/Label';
import { translate } from '../selection/selection.texts';
import type { PlainRow } from './deviceGrouping';
import './SelectionNotes.css';

interface SelectionNotesProps {
  rows: readonly PlainRow[];
  selectedDevices: readonly number[];
  onDeselect: (deviceIds: readonly number[]) => void;
  /** How many rows stayed out when all were selected. */
  leftOut?: number;
}

/** What a person must know besides the number of selected devices before doing something with them. */
export function SelectionNotes({
  rows,
  selectedDevices,
  onDeselect,
  leftOut = 0,
}: SelectionNotesProps) {
  const listed = useMemo(() => new Set(rows), [rows]);
  const hidden = selectedDevices.filter((id) => !listed.has(id));
  return (
    <>
      {hidden.length > 0 && (
        <p className="tvx-selection-note">
          {translate('DEVICE.SELECTION.HIDDEN', { count: hidden.length })}{' '}
          <Label isLink onClick={() => onDeselect(hidden)}>
            {translate('DEVICE.SELECTION.DESELECT_HIDDEN')}
          </Label>
        </p>
      )}
      {leftOut > 0 && (
        <p className="tvx-selection-note">
          {translate('DEVICE.SELECTION.LEFT_OUT', { count: leftOut })}
        </p>
      )}
    </>
  );
}

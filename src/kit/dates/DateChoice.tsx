/*
 * Frames a calendar with "Cancel" and "OK". The caller keeps the choice and closes the layer: the
 * buttons only pass the click on, and "OK" is disabled while `onTake` is missing.
 */
import { type ReactNode, Suspense } from 'react';
import { Box } from '../Box';
import { Button } from '../Button';
import { translate } from '../kit.texts';
import { useStayOnTab } from '../layers/AnchoredLayer';
import './DatePicker.css';

interface DateChoiceProps {
  /** The calendar. */
  children: ReactNode;
  /** Missing as long as nothing whole is chosen. */
  onTake: (() => void) | undefined;
  onCancel(): void;
}

/** What is chosen in a calendar counts with "OK". */
export function DateChoice({ children, onTake, onCancel }: DateChoiceProps) {
  useStayOnTab();
  // Suspense wraps the calendar alone, so both buttons are there while its script is still
  // loading.
  return (
    <div className="tvx-date__choice">
      <div className="tvx-date__calendar">
        <Suspense>{children}</Suspense>
      </div>
      <Box justifyContent="flex-end" gap="sm" className="tvx-date__answers">
        <Button type="option" onClick={onCancel}>
          {translate('CANCEL')}
        </Button>
        <Button type="option" variant="dark" disabled={!onTake} onClick={onTake}>
          {translate('OK')}
        </Button>
      </Box>
    </div>
  );
}

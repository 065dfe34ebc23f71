/*
 * Puts a classic check box and its text into one `TickRow`. What concerns the text and the error
 * is taken out of the props here, and the rest goes to `ClassicTick`; `disabled` is read for both.
 */
import type { ReactNode } from 'react';
import type { ColorName } from '@/kit/colors';
import { Label, type LabelProps } from '@/kit/Label';
import { ClassicTick, type ClassicTickProps } from './ClassicTick';
import { type LabelPosition, TickRow } from './TickRow';

interface Checkbox2Props extends ClassicTickProps {
  labelPosition?: LabelPosition | undefined;
  /**
   * Gives way to a fixed colour while the box is disabled.
   */
  labelColor?: ColorName | undefined;
  labelSize?: LabelProps['size'];
  errorMessage?: string | undefined;
  children?: ReactNode;
}

/** A check box with its text on any side. */
export function Checkbox2({
  labelPosition,
  labelColor,
  labelSize = 'light',
  errorMessage,
  children,
  ...tick
}: Checkbox2Props) {
  return (
    <TickRow
      control={<ClassicTick {...tick} />}
      labelPosition={labelPosition}
      errorMessage={errorMessage}
    >
      {children && (
        <Label size={labelSize} color={tick.disabled ? 'sad-sky' : labelColor}>
          {children}
        </Label>
      )}
    </TickRow>
  );
}

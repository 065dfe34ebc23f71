import { Box } from '../Box';
import { Ring } from './Ring';

interface CircularProgressBarProps {
  /** The circle is 90 units wide. */
  strokeWidth: number;
  /** 0 to 100 */
  percentage: number | string;
}

const SIZE = 50;
const UNIT = SIZE / 90;

/** A small ring, filled clockwise from its top. */
export function CircularProgressBar({ strokeWidth, percentage }: CircularProgressBarProps) {
  return (
    <Box center="both" data-testid="circular-progressbar-container">
      <Ring
        size={SIZE}
        radius={(30 - strokeWidth / 2) * UNIT}
        strokeWidth={strokeWidth * UNIT}
        percentage={Number(percentage)}
        aria-label={`${percentage}%`}
      />
    </Box>
  );
}

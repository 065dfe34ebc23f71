/*
 * Chooses between text and a progress bar for a monitored value, by its unit and by whether it is
 * numeric.
 */
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { ProgressBar, type ProgressBarProps } from '../status/ProgressBar';
import { isNumeric } from './isNumeric';
import { unitParser } from './unitParser';

interface RichUnitOptions {
  fontSize?: ProgressBarProps['fontSize'];
  isAgentOffline?: boolean;
  progressBarBoxClassName?: string;
}

/** Like `unitParser`, with a bar for a percentage. */
export function richUnitParser(
  value: unknown,
  unit?: string | null,
  { fontSize, isAgentOffline, progressBarBoxClassName }: RichUnitOptions = {},
): ReactNode {
  // A percentage that holds no number, such as "-", stays text, while "80" as a text still gets
  // the bar.
  if (unit !== '%' || !isNumeric(value)) return unitParser(value, unit);
  return (
    <Box className={progressBarBoxClassName}>
      <ProgressBar filledPercentage={value} fontSize={fontSize} disabled={isAgentOffline} />
    </Box>
  );
}

import type { ReactElement, ReactNode } from 'react';
import { Box } from '../Box';
import { Label } from '../Label';
import './ChartContainer.css';

interface ChartContainerProps {
  chartTitle?: string | undefined;
  /** Below another heading it is an "h3". */
  Heading?: 'h2' | 'h3' | undefined;
  /** What chooses the period or the values, each with a key. */
  controllers?: readonly ReactElement[] | undefined;
  legend?: ReactNode;
  /** The chart. */
  children: ReactNode;
}

/** A chart with its title, its controls and its legend. */
export function ChartContainer({
  chartTitle,
  Heading = 'h3',
  controllers = [],
  legend,
  children,
}: ChartContainerProps) {
  return (
    <Box flexDirection="column" gap="md" className="tvx-chart">
      {(chartTitle || controllers.length > 0) && (
        <div className="tvx-chart__head">
          {chartTitle && <Label Component={Heading}>{chartTitle}</Label>}
          {controllers.length > 0 && <div className="tvx-chart__controls">{controllers}</div>}
        </div>
      )}
      {legend}
      {children}
    </Box>
  );
}

import { type ColorScales, usageColors } from './usageColors';
import './TvxProgressBar.css';

interface TvxProgressBarProps extends ColorScales {
  percentageUsage: number;
  'aria-label'?: string | undefined;
}

/** How much of something is used: the fuller the bar, the nearer its colours are to their ends. */
export function TvxProgressBar({
  percentageUsage,
  'aria-label': label,
  ...scales
}: TvxProgressBarProps) {
  const usage = Math.max(Math.min(Math.trunc(percentageUsage) || 0, 100), 0);
  const { top, bottom } = usageColors(usage, scales);
  return (
    <span className="tvx-usage" role="img" aria-label={`${label ?? ''} ${usage}%`.trim()}>
      <span
        className="tvx-usage__filler"
        style={{
          width: `${usage}%`,
          background: `linear-gradient(-90deg, rgb(${top}) 0%, rgb(${bottom}) 100%)`,
          boxShadow: `0 3px 8px rgba(${bottom}, 0.6)`,
        }}
      />
    </span>
  );
}

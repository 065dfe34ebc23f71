import { Box } from '../Box';
import './CircularProgressBar.css';

interface CircularProgressBarProps {
  strokeWidth: number;
  /** 0 to 100 */
  percentage: number | string;
}

/** A ring, filled clockwise from its top. */
export function CircularProgressBar({ strokeWidth, percentage }: CircularProgressBarProps) {
  const filled = Number(percentage);
  const ring = { cx: 50, cy: 50, r: 30 - strokeWidth / 2, strokeWidth };
  return (
    <Box center="both" data-testid="circular-progressbar-container">
      <svg
        className="tvx-ring"
        width={50}
        height={50}
        viewBox="5 5 90 90"
        role="img"
        aria-label={`${percentage} %`}
      >
        <circle {...ring} className="CircularProgressbar-trail" />
        {/* The round ends of an empty arc would show as a dot. */}
        {filled > 0 && (
          <circle
            {...ring}
            className="CircularProgressbar-path"
            pathLength={100}
            strokeDasharray={100}
            strokeDashoffset={100 - filled}
            transform="rotate(-90 50 50)"
          />
        )}
      </svg>
    </Box>
  );
}

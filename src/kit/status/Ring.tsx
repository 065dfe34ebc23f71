import { classNames } from '../htmlEnhancer';
import './Ring.css';

interface RingProps {
  /** All in pixels. */
  size: number;
  radius: number;
  strokeWidth: number;
  /** 0 to 100, clockwise from the top. */
  percentage: number;
  isFilled?: boolean;
  'aria-label': string;
}

/** A ring that fills up. */
export function Ring({
  size,
  radius,
  strokeWidth,
  percentage,
  isFilled = false,
  'aria-label': label,
}: RingProps) {
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth };
  return (
    <svg
      className={classNames('tvx-ring', isFilled && 'tvx-ring--filled')}
      width={size}
      height={size}
      role="img"
      aria-label={label}
    >
      <circle {...circle} className="CircularProgressbar-trail" />
      {/* The round ends of an empty arc would show as a dot. */}
      {percentage > 0 && (
        <circle
          {...circle}
          className="CircularProgressbar-path"
          pathLength={100}
          strokeDasharray={100}
          strokeDashoffset={100 - percentage}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      )}
    </svg>
  );
}

import { Label } from '@/kit/Label';
import { Spinner } from '@/kit/Spinner';
import { Ring } from '@/kit/status/Ring';
import './TvxCircularProgressBar.css';

interface TvxCircularProgressBarProps {
  progressPerc: number;
  sizeInPx: number;
  progressWidth: number;
  /** Stands in the middle; until it is there something else tells that it is on its way. */
  infoText: string | number | null | undefined;
  unit?: string | undefined;
  isFilled?: boolean;
}

/** Pixels between the ring and the edge. */
const MARGIN = 10;

/** A ring around the figure that it shows. */
export function TvxCircularProgressBar({
  progressPerc,
  sizeInPx,
  progressWidth,
  infoText,
  unit = '',
  isFilled = false,
}: TvxCircularProgressBarProps) {
  const isKnown = !['', 'null', 'undefined'].includes(String(infoText));
  return (
    <div className="tvx-dial" style={{ width: sizeInPx, height: sizeInPx }}>
      {isKnown ? (
        <>
          <Ring
            size={sizeInPx}
            radius={sizeInPx / 2 - MARGIN}
            strokeWidth={progressWidth}
            percentage={progressPerc}
            isFilled={isFilled}
            aria-label={`${progressPerc}%`}
          />
          <span className="tvx-dial__text">
            <Label size="big" fontStyle="bold">
              {infoText}
            </Label>
            <Label size="small" color="dark-gray">
              {unit}
            </Label>
          </span>
        </>
      ) : (
        <Spinner width={sizeInPx / 2} />
      )}
    </div>
  );
}

/** The same with a tinted disc inside. */
export function TvxCircularProgressBarFilled(props: Omit<TvxCircularProgressBarProps, 'isFilled'>) {
  return <TvxCircularProgressBar {...props} isFilled />;
}

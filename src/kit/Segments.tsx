import { useId } from 'react';
import { Box } from './Box';
import { classNames } from './htmlEnhancer';
import { Label } from './Label';
import './Segments.css';

interface SegmentsProps<Value extends string> {
  choices: readonly {
    value: Value;
    label: string;
    /** The label at length. */
    hint?: string;
    disabled?: boolean;
    'data-testid'?: string;
  }[];
  value: Value | undefined;
  onChange(value: Value): void;
  /** Stands above; where a heading tells it already, an `aria-label` takes its place. */
  title?: string | undefined;
  'aria-label'?: string | undefined;
  /** The test id of a choice is this and its label. */
  choiceTestId?: string | undefined;
  'data-testid'?: string | undefined;
}

/** A choice of one among a few short words that all stay in sight, such as periods. */
export function Segments<Value extends string>({
  choices,
  value: chosen,
  onChange,
  title,
  'aria-label': label,
  choiceTestId = 'segment',
  'data-testid': testId,
}: SegmentsProps<Value>) {
  const titleId = useId();
  return (
    <Box flexDirection="column" gap={1} style={{ minWidth: 0 }}>
      {title && (
        <Label id={titleId} size="small" color="dark-gray">
          {title}
        </Label>
      )}
      <Box
        role="group"
        aria-label={label}
        aria-labelledby={title && titleId}
        className="tvx-segments"
        data-testid={testId}
      >
        {choices.map(({ value, label: text, hint, disabled, 'data-testid': ownTestId }) => (
          <button
            key={value}
            type="button"
            title={hint}
            // It keeps the focus while a choice is being saved.
            aria-disabled={disabled || undefined}
            aria-pressed={value === chosen}
            data-testid={ownTestId ?? `${choiceTestId}-${text}`}
            className={classNames(
              'tvx-segments__choice',
              value === chosen && 'tvx-segments__choice--current',
            )}
            onClick={() => !disabled && onChange(value)}
          >
            {text}
          </button>
        ))}
      </Box>
    </Box>
  );
}

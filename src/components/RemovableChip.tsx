import type { ReactNode } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import './RemovableChip.css';

interface RemovableChipProps {
  /** The icon before the text. */
  icon?: ReactNode;
  name: string;
  /** What the cross does, in words. */
  removal: string;
  /** Without it there is no cross. */
  onRemove?: (() => void) | undefined;
  'data-testid'?: string;
}

/** One of several that were chosen, with a cross. */
export function RemovableChip({
  icon,
  name,
  removal,
  onRemove,
  'data-testid': testId,
}: RemovableChipProps) {
  return (
    <span className="tvx-removable-chip" data-testid={testId}>
      {icon}
      <span>{name}</span>
      {onRemove && (
        <button type="button" aria-label={removal} onClick={onRemove}>
          <SvgIcon iconName="close" size={1} />
        </button>
      )}
    </span>
  );
}

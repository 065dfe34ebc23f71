import type { ReactNode } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import './RemovableChip.css';

interface RemovableChipProps {
  /** Its sign. */
  icon: ReactNode;
  name: string;
  /** What the cross does, in words. */
  removal: string;
  onRemove: () => void;
}

/** One of several that were chosen, with a cross. */
export function RemovableChip({ icon, name, removal, onRemove }: RemovableChipProps) {
  return (
    <span className="tvx-removable-chip">
      {icon}
      <span>{name}</span>
      <button type="button" aria-label={removal} onClick={onRemove}>
        <SvgIcon iconName="close" size={1} />
      </button>
    </span>
  );
}

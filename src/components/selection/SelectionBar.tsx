import type { ReactNode } from 'react';
import { Button } from '@/kit/Button';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './selection.texts';
import './SelectionBar.css';

interface SelectionBarProps {
  /** What is selected. */
  title: string;
  onEnd: () => void;
  onChooseAction: () => void;
  /** Stands below the title. */
  children?: ReactNode;
}

/** Stands at the lower edge of a list while something is selected, and leads to what can be done. */
export function SelectionBar({ title, onEnd, onChooseAction, children }: SelectionBarProps) {
  return (
    <div ref={keepFocusIn} className="tvx-selection-bar tvx-night">
      <EndSelection onEnd={onEnd} />
      <div>
        <span>{title}</span>
        {children}
      </div>
      <Button variant="positive" onClick={onChooseAction}>
        {translate('SELECTION.CHOOSE_ACTION')}
      </Button>
    </div>
  );
}

export const EndSelection = ({ onEnd }: { onEnd: () => void }) => (
  <Button
    type="navigation"
    aria-label={translate('SELECTION.END')}
    title={translate('SELECTION.END')}
    onClick={onEnd}
  >
    <SvgIcon iconName="close" />
  </Button>
);

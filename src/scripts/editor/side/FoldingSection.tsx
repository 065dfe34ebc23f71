/*
 * Puts a title button with a count above content that can be folded away.
 */
import { type ReactNode, useState } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';

interface FoldingSectionProps {
  title: string;
  /**
   * Undefined shows nothing, which suits a list still loading, whereas 0 is shown as 0.
   */
  count: number | undefined;
  'data-testid'?: string;
  children: ReactNode;
}

/** Open at first; a press on its title folds it. */
export function FoldingSection({
  title,
  count,
  'data-testid': testId,
  children,
}: FoldingSectionProps) {
  // Folding only hides the children. They stay mounted and keep their state.
  const [isOpen, setOpen] = useState(true);
  return (
    <div data-testid={testId}>
      <button
        type="button"
        className="tvx-folding-title"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        <b>{title}</b>
        {count}
        <SvgIcon iconName={isOpen ? 'arrow-up' : 'arrow-down'} size={1} />
      </button>
      <div hidden={!isOpen}>{children}</div>
    </div>
  );
}

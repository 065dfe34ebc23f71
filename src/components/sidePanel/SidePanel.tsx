import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { coverPage } from '@/kit/layers/layerStack';
import { ResizableBox } from '@/kit/layers/ResizableBox';
import { useMediaQuery } from '../useMediaQuery';
import './SidePanel.css';

interface SidePanelProps {
  children: ReactNode;
  /** Whose details these are: what was typed for one record must not be saved for the next. */
  record: string | number;
  side?: 'left' | 'right' | undefined;
  open: boolean;
  onToggleBox(isOpen: boolean): void;
  onClose(): void;
  collapsedWidth?: number | undefined;
  className?: string | undefined;
}

/** Stands beside the screen as wide as its content, and folds away to a strip. */
export function SidePanel({
  children,
  record,
  side = 'right',
  open,
  onToggleBox,
  onClose,
  collapsedWidth = 60,
  className,
}: SidePanelProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each record is opened from a row of its own
  useEffect(() => {
    const opener = document.activeElement;
    return () => {
      // The focus was inside: it goes back to the row whose details these were.
      if (document.activeElement === document.body && opener instanceof HTMLElement) opener.focus();
    };
  }, [record]);

  // On a phone it looks like a screen of its own.
  const coversPage = useMediaQuery('(max-width: 700px)') && open;
  const onBack = useEffectEvent(onClose);
  useEffect(() => (coversPage ? coverPage(onBack) : undefined), [coversPage]);

  return (
    <ResizableBox
      Component="aside"
      buttonPosition={side === 'right' ? 'left' : 'right'}
      collapsedWidth={collapsedWidth}
      open={open}
      onToggleBox={onToggleBox}
      border={false}
      className={classNames('tvx-side-panel', `tvx-side-panel--${side}`, className)}
    >
      {/* Folded away it must not take the focus. */}
      <div key={record} className="tvx-side-panel__content" inert={!open}>
        {children}
      </div>
    </ResizableBox>
  );
}

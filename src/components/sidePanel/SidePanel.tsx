import { type ReactNode, useEffect } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { ResizableBox } from '@/kit/layers/ResizableBox';
import './SidePanel.css';

interface SidePanelProps {
  children: ReactNode;
  side?: 'left' | 'right' | undefined;
  open: boolean;
  onToggleBox(isOpen: boolean): void;
  collapsedWidth?: number | undefined;
  className?: string | undefined;
}

/** Stands beside the screen as wide as its content, and folds away to a strip. */
export function SidePanel({
  children,
  side = 'right',
  open,
  onToggleBox,
  collapsedWidth = 60,
  className,
}: SidePanelProps) {
  useEffect(() => {
    const opener = document.activeElement;
    return () => {
      // The focus was inside: it goes back to the row whose details these were.
      if (document.activeElement === document.body && opener instanceof HTMLElement) opener.focus();
    };
  }, []);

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
      <div className="tvx-side-panel__content" inert={!open}>
        {children}
      </div>
    </ResizableBox>
  );
}

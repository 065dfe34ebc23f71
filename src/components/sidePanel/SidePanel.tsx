import { type ReactNode, useEffectEvent, useId, useLayoutEffect, useRef } from 'react';
import { Boundary } from '@/kit/Boundary';
import { classNames } from '@/kit/htmlEnhancer';
import { BrokenLayer } from '@/kit/layers/BrokenLayer';
import { ResizableBox } from '@/kit/layers/ResizableBox';
import { usePageCover } from '@/kit/layers/usePageCover';
import { useMediaQuery } from '../useMediaQuery';
import { PanelTitleContext } from './sidePanelManager';
import { usePanelFocus } from './usePanelFocus';
import './SidePanel.css';

interface SidePanelProps {
  children: ReactNode;
  /** Whose details these are: what was typed for one record must not be saved for the next. */
  record: string | number;
  side?: 'left' | 'right' | undefined;
  open: boolean;
  onToggleBox(isOpen: boolean): void;
  onClose(): void;
  /** Another one has its place: it slides out. */
  isLeaving?: boolean | undefined;
  onLeft?(): void;
  collapsedWidth?: number | undefined;
  buttonPosition?: 'left' | 'right' | undefined;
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
  isLeaving = false,
  onLeft,
  collapsedWidth = 60,
  buttonPosition = side === 'right' ? 'left' : 'right',
  className,
}: SidePanelProps) {
  const box = useRef<HTMLElement>(null);
  const titleId = useId();
  // On a phone it looks like a screen of its own.
  const coversPage = useMediaQuery('(max-width: 700px)') && open && !isLeaving;
  usePanelFocus(box, { record, isLeaving, coversPage });

  const left = useEffectEvent(() => onLeft?.());
  useLayoutEffect(() => {
    if (!isLeaving) return;
    const animations = box.current?.getAnimations() ?? [];
    if (animations.length === 0) left();
    else Promise.allSettled(animations.map(({ finished }) => finished)).then(left);
  }, [isLeaving]);

  usePageCover(onClose, coversPage);

  return (
    <ResizableBox
      Component="aside"
      ref={box}
      aria-labelledby={titleId}
      inert={isLeaving}
      buttonPosition={buttonPosition}
      collapsedWidth={collapsedWidth}
      open={open}
      onToggleBox={onToggleBox}
      border={false}
      className={classNames(
        'tvx-side-panel',
        `tvx-side-panel--${side}`,
        isLeaving && 'tvx-side-panel--leaving',
        className,
      )}
    >
      {/* Folded away it must not take the focus. */}
      <div key={record} className="tvx-side-panel__content" inert={!open}>
        <Boundary fallback={<BrokenLayer onClose={onClose} />}>
          <PanelTitleContext value={titleId}>{children}</PanelTitleContext>
        </Boundary>
      </div>
    </ResizableBox>
  );
}

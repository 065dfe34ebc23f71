import { memo, type ReactNode, useEffect, useId, useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { HoverOverlay, type OverlayContent, type OverlaySide } from './HoverOverlay';

interface OverlayTriggerProps extends BoxProps {
  children: ReactNode;
  /** Drawn beside the children while the pointer or the focus rests on them. */
  overlay: OverlayContent;
  placement?: OverlaySide;
  /** Milliseconds to wait. */
  delay?: { show: number; hide: number };
  triggers?: 'hover'[];
  /** Off: the children alone. */
  active?: boolean;
}

function isTouchDevice(): boolean {
  return 'ontouchstart' in window || navigator.maxTouchPoints > 0;
}

/** Explains what it holds. Touch screens have nothing that rests, so they get the children alone. */
export const OverlayTrigger = memo(({ active = true, ...props }: OverlayTriggerProps) =>
  active && !isTouchDevice() ? <HoverTrigger {...props} /> : props.children,
);
OverlayTrigger.displayName = 'OverlayTrigger';

const DEFAULT_DELAY = { show: 500, hide: 400 };
const DEFAULT_TRIGGERS = ['hover'] as const;

function HoverTrigger({
  children,
  overlay,
  placement = 'top',
  delay: { show, hide } = DEFAULT_DELAY,
  triggers = [...DEFAULT_TRIGGERS],
  display = 'inline-flex',
  ...props
}: Omit<OverlayTriggerProps, 'active'>) {
  const id = useId();
  const [trigger, setTrigger] = useState<HTMLElement | null>(null);
  const [isNear, setNear] = useState(false);
  const [isShown, setShown] = useState(false);
  // From then on it stays, out of sight, and keeps its state.
  const [wasShown, setWasShown] = useState(false);

  useEffect(() => {
    if (isNear === isShown) return;
    const timer = setTimeout(
      () => {
        setShown(isNear);
        setWasShown(true);
      },
      isNear ? show : hide,
    );
    return () => clearTimeout(timer);
  }, [isNear, isShown, show, hide]);

  useEffect(() => {
    const explained = isShown && trigger?.firstElementChild;
    if (!explained) return;
    explained.setAttribute('aria-describedby', id);
    return () => explained.removeAttribute('aria-describedby');
  }, [isShown, trigger, id]);

  useEffect(() => {
    const page = trigger?.ownerDocument;
    if (!isShown || !page) return;
    // Wherever the focus is, and before a popup takes the key for itself.
    const hide = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      setNear(false);
      setShown(false);
    };
    page.addEventListener('keydown', hide, true);
    return () => page.removeEventListener('keydown', hide, true);
  }, [isShown, trigger]);

  const approach = () => setNear(true);
  const leave = () => setNear(false);
  return (
    <Box
      {...props}
      {...(triggers.includes('hover') && {
        onMouseEnter: approach,
        onMouseLeave: leave,
        onFocus: approach,
        onBlur: leave,
      })}
      ref={setTrigger}
      display={display}
      data-testid="OverlayTrigger"
    >
      {children}
      {wasShown && (
        <HoverOverlay id={id} anchor={trigger} placement={placement} isShown={isShown}>
          {overlay}
        </HoverOverlay>
      )}
    </Box>
  );
}

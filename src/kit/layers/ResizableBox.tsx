import { createContext, type ReactNode, use, useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { Button } from '../Button';
import { classNames } from '../htmlEnhancer';
import { SvgIcon } from '../SvgIcon';
import { translate } from './layers.texts';
import './ResizableBox.css';

type Side = 'right' | 'left' | 'bottom';

interface ResizableBoxProps extends Omit<BoxProps, 'children' | 'open' | 'border'> {
  /** A function gets true while the box is collapsed. */
  children?: ReactNode | ((isCollapsed: boolean) => ReactNode);
  buttonPosition?: Side;
  /** Pixels that are left of it when collapsed; null sets no limit. */
  collapsedWidth?: number | null;
  isInitialOpen?: boolean;
  /** Given, the owner decides; the box only reports. */
  open?: boolean | undefined;
  onToggleBox?(isOpen: boolean): void;
  /** A strip along the button's side that toggles too. */
  border?: boolean;
}

const ResizableBoxContext = createContext({ toggleBox: () => {}, isOpen: true });

/** For content that collapses or opens the box around it. */
export function useResizableBoxToggle() {
  return use(ResizableBoxContext);
}

/** Where the arrow points: [while open, while collapsed]. */
const arrows = {
  right: ['arrow-left', 'arrow-right'],
  left: ['arrow-right', 'arrow-left'],
  bottom: ['arrow-up', 'arrow-down'],
} as const;

/** A box that folds away to one side. */
export function ResizableBox({
  children,
  buttonPosition = 'right',
  collapsedWidth = 50,
  isInitialOpen = true,
  open,
  onToggleBox,
  border = true,
  className,
  style,
  ...props
}: ResizableBoxProps) {
  const [ownOpen, setOwnOpen] = useState(isInitialOpen);
  const isOpen = open ?? ownOpen;
  const limit = buttonPosition === 'bottom' ? 'maxHeight' : 'maxWidth';

  function toggleBox() {
    if (open === undefined) setOwnOpen(!isOpen);
    onToggleBox?.(!isOpen);
  }

  return (
    <ResizableBoxContext value={{ toggleBox, isOpen }}>
      <Box
        display="block"
        data-testid={`resizable-box-${isOpen ? 'expanded' : 'collapsed'}`}
        {...props}
        className={classNames(
          'tvx-resizable-box',
          `tvx-resizable-box--${buttonPosition}`,
          className,
        )}
        style={{
          ...style,
          ...(!isOpen && collapsedWidth !== null && { [limit]: collapsedWidth }),
        }}
      >
        <div className="tvx-resizable-box__content">
          {typeof children === 'function' ? children(!isOpen) : children}
        </div>
        {border && (
          // biome-ignore lint/a11y/noStaticElementInteractions: the button beside it does the same
          // biome-ignore lint/a11y/useKeyWithClickEvents: the button beside it does the same
          <div className="tvx-resizable-box__border" onClick={toggleBox} />
        )}
        <Button
          type="action"
          height="small"
          className="tvx-resizable-box__button"
          data-testid="toggle-resize-box"
          aria-label={translate(isOpen ? 'BOX.COLLAPSE' : 'BOX.EXPAND')}
          aria-expanded={isOpen}
          onClick={toggleBox}
        >
          <SvgIcon iconName={arrows[buttonPosition][isOpen ? 0 : 1]} />
        </Button>
      </Box>
    </ResizableBoxContext>
  );
}

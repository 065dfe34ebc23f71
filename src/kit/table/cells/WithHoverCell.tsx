import { type ReactNode, use, useCallback, useDeferredValue, useState } from 'react';
import { Box, type BoxProps } from '../../Box';
import { Button, type ButtonProps } from '../../Button';
import { classNames } from '../../htmlEnhancer';
import { hasMarkedText, noteMark } from '../../markedText';
import { type IconName, SvgIcon } from '../../SvgIcon';
import { followHover } from '../followHover';
import { ActiveCellContext } from '../TableCell';
import './cells.css';

interface WithHoverCellProps extends BoxProps {
  /** Stands at the end of the cell while the pointer or the focus is on it. */
  hoverButton?: ReactNode;
  /** Also while the pointer is on another cell of its row. */
  reactsToRow?: boolean | undefined;
  /** The whole cell can be clicked. */
  fullHoverCursorPointer?: boolean | undefined;
  hideWhenClicked?: boolean | undefined;
  /** For as long as something that it opened is there. */
  forceIsVisible?: boolean | undefined;
}

/** A cell that offers something to do with its value. */
export function WithHoverCell({
  hoverButton,
  reactsToRow = false,
  fullHoverCursorPointer = true,
  hideWhenClicked = false,
  forceIsVisible = false,
  onClick,
  className,
  children,
  ...props
}: WithHoverCellProps) {
  const hasFocus = use(ActiveCellContext);
  const [isHovered, setHovered] = useState(false);
  const [isRowHovered, setRowHovered] = useState(false);
  // The click leaves the focus here, so the button is gone until somebody comes back.
  const [isClicked, setClicked] = useState(false);
  if (isClicked && !isHovered && !hasFocus) setClicked(false);
  // What closes gives the focus back to the button, which must still be there then.
  const wasForced = useDeferredValue(forceIsVisible);
  const isOffered = (isHovered || isRowHovered || hasFocus) && !isClicked;
  const follow = useCallback(
    (cell: HTMLElement | null) => {
      if (!cell) return;
      const listening = new AbortController();
      followHover(cell, setHovered, listening.signal);
      const row = reactsToRow && cell.closest('[role="row"]');
      if (row) followHover(row, setRowHovered, listening.signal);
      return () => listening.abort();
    },
    [reactsToRow],
  );
  return (
    <Box
      center="vertically"
      {...props}
      ref={follow}
      // The Enter key finds it by that.
      data-press={onClick ? true : undefined}
      className={classNames(
        'tvx-hover-cell',
        fullHoverCursorPointer && 'tvx-hover-cell--pressable',
        className,
      )}
      onMouseDown={noteMark}
      onClick={(event) => {
        if (hasMarkedText(event)) return;
        if (hideWhenClicked) setClicked(true);
        onClick?.(event);
      }}
    >
      {children}
      {(isOffered || forceIsVisible || wasForced) && hoverButton}
    </Box>
  );
}

interface WithHoverCellButtonProps extends ButtonProps {
  iconName?: IconName | undefined;
  showIcon?: boolean | undefined;
}

/** The word that a `WithHoverCell` shows: "Edit", "Open". */
export function WithHoverCellButton({
  iconName = 'icon-arrow-right',
  showIcon = false,
  className,
  ...props
}: WithHoverCellButtonProps) {
  return (
    <Button
      type="navigation"
      height="small"
      variant="positive"
      className={classNames('tvx-hover-cell__button', className)}
      rightIcon={showIcon && <SvgIcon iconName={iconName} size={1} />}
      {...props}
    />
  );
}

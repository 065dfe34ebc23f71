/*
 * Shows a small plus button with a text beside it, optionally with lines at the sides. The text
 * defaults to a translated one and also names the button.
 */
import { useId } from 'react';
import { Box, type BoxProps } from '../Box';
import { Button, type ButtonProps } from '../Button';
import { type ColorName, fillColor } from '../colors';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';
import './ActionBadgeAdd.css';

/**
 * `border` and `color` are left out of the box's props because they mean something else here:
 * sides given in words, and a colour name.
 */
interface ActionBadgeAddProps extends Omit<BoxProps, 'onClick' | 'color' | 'border'> {
  onClick?: (() => void) | undefined;
  /** Names the sides with a line: "left", "right" or both. */
  border?: string | undefined;
  /** The colour of the line at the left. */
  color?: ColorName | undefined;
  buttonHeight?: ButtonProps['height'];
}

/** The button that adds one more badge. */
export function ActionBadgeAdd({
  onClick,
  border = 'none',
  color,
  buttonHeight = 'small',
  className,
  style,
  children = translate('KIT.ADD'),
  ...props
}: ActionBadgeAddProps) {
  // The button contains just an icon, so it borrows its accessible name from the text through this
  // id.
  const textId = useId();
  // `border` is searched for words in any case: "Left right" sets both classes, "none" neither.
  // `color` overrides the left colour in `style` but doesn't add a line by itself. The click
  // handler is called without the event.
  return (
    <Box
      center="vertically"
      gap="sm"
      pl="xs"
      {...props}
      className={classNames(
        'tvx-action-badge-add',
        /left/i.test(border) && 'tvx-action-badge-add--left',
        /right/i.test(border) && 'tvx-action-badge-add--right',
        className,
      )}
      style={{ ...style, ...(color && { borderLeftColor: fillColor(color) }) }}
    >
      <Button
        type="option"
        variant="positive"
        height={buttonHeight}
        aria-labelledby={textId}
        onClick={() => onClick?.()}
      >
        <SvgIcon iconName="plus" />
      </Button>
      <Label id={textId} size="small" color="medium-gray" ellipsis>
        {children}
      </Label>
    </Box>
  );
}

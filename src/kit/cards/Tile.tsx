/*
 * Draws an icon over a label, both in the same colour. Properties meant for the box are spread
 * after the press behaviour and so win over it, while class names are merged and the click handler
 * is set last.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../Box';
import type { ColorName } from '../colors';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { pressable } from '../pressable';
import { type IconName, SvgIcon } from '../SvgIcon';
import './Tile.css';

interface TileProps extends Omit<BoxProps, 'title' | 'width'> {
  title: ReactNode;
  iconName?: IconName | undefined;
  /** Drawn in place of a named icon. */
  icon?: ReactNode;
  tileColor?: ColorName | undefined;
  /**
   * 'default' never reaches the box: it becomes a class, and the stylesheet decides. Other widths
   * are handed on as they are.
   */
  width?: BoxProps['width'] | 'default';
}

/** An icon over its name. */
export function Tile({
  title,
  iconName,
  tileColor = 'dark-gray',
  icon = iconName && <SvgIcon iconName={iconName} color={tileColor} size={3} />,
  width = 'default',
  onClick,
  className,
  ...props
}: TileProps) {
  return (
    <Box
      flexDirection="column"
      alignItems="center"
      gap={1}
      {...(width !== 'default' && { width })}
      {...pressable(onClick)}
      {...props}
      className={classNames(
        'tvx-tile',
        width === 'default' && 'tvx-tile--default',
        onClick && 'tvx-tile--clickable',
        className,
      )}
      onClick={onClick}
    >
      {icon}
      <Label size="light" color={tileColor} className="tvx-tile__title">
        {title}
      </Label>
    </Box>
  );
}

/*
 * Draws a box in one colour: a row with an icon and a title, and the children in a box of their
 * own below it. The background colour and its opacity are turned into a single inline fill, while
 * the text colour goes to both the icon and the title.
 */
import { Box, type BoxProps } from '@/kit/Box';
import { type ColorName, fillColor } from '@/kit/colors';
import { classNames } from '@/kit/htmlEnhancer';
import { Label, type LabelProps } from '@/kit/Label';
import { type IconName, type IconSize, SvgIcon } from '@/kit/SvgIcon';
import './BannerBox.css';

interface BannerBoxProps extends Omit<BoxProps, 'title' | 'color'> {
  title?: BoxProps['children'];
  titleSize?: LabelProps['size'];
  titleStyle?: LabelProps['fontStyle'];
  color?: ColorName;
  backgroundColor: ColorName;
  opacity?: number;
  iconName: IconName;
  iconSize?: IconSize;
}

/** A coloured box with a title and what belongs under it. */
export function BannerBox({
  title,
  titleSize = 'normal',
  titleStyle = 'bold',
  color,
  backgroundColor,
  opacity = 1,
  iconName,
  iconSize = 2,
  className,
  style,
  children,
  ...props
}: BannerBoxProps) {
  // The padding, the direction and the test id stand before the spread, so a caller may replace
  // them. The class and the fill stand after it: a className is added to the box's own, and a
  // backgroundColor within style loses to the prop.
  return (
    <Box
      p="xs"
      flexDirection="column"
      data-testid="banner-box"
      {...props}
      className={classNames('tvx-banner-box', className)}
      style={{ ...style, backgroundColor: fillColor(backgroundColor, opacity) }}
    >
      <Box alignItems="center" gap="xs" data-testid="title-box">
        <SvgIcon iconName={iconName} size={iconSize} color={color} />
        <Label display="block" fontStyle={titleStyle} size={titleSize} color={color}>
          {title}
        </Label>
      </Box>
      <Box data-testid="text-box">{children}</Box>
    </Box>
  );
}

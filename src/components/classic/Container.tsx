import { Box, type BoxProps } from '@/kit/Box';
import { type ColorName, inkColor } from '@/kit/colors';

interface ContainerProps extends BoxProps {
  fontColor?: ColorName | undefined;
}

/** The layout element of classic screens: its items are centred, unless it says otherwise. */
export function Container({ fontColor, style, ...props }: ContainerProps) {
  return (
    <Box
      alignItems="center"
      {...props}
      style={{ ...style, ...(fontColor && { color: inkColor(fontColor) }) }}
    />
  );
}

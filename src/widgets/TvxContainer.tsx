import { Box, type BoxProps } from '@/kit/Box';
import { type ColorName, inkColor } from '@/kit/colors';

interface TvxContainerProps extends BoxProps {
  fontColor?: ColorName | undefined;
}

/** The layout element of classic screens: its items are centred, unless it says otherwise. */
export function TvxContainer({ fontColor, style, ...props }: TvxContainerProps) {
  return (
    <Box
      alignItems="center"
      {...props}
      style={{ ...style, ...(fontColor && { color: inkColor(fontColor) }) }}
    />
  );
}

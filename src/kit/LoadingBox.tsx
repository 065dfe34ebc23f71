/*
 * Wraps content in a box that shows a spinner, with optional texts, while `loading` is set. The
 * children stay beside the spinner unless they are to be hidden. The box itself remains in place
 * in both states and tells assistive technology through `aria-busy` that it is waiting.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { type ColorName, fillColor } from './colors';
import { Label } from './Label';
import { Spinner } from './Spinner';

export interface LoadingBoxProps extends BoxProps {
  loading?: boolean | undefined;
  /**
   * Takes the children out of the tree while loading, so state they hold is lost and starts afresh
   * afterwards.
   */
  hideChildrenOnLoading?: boolean | undefined;
  spinnerWidth?: number | undefined;
  spinnerColor?: ColorName | undefined;
  /** Shown to the right of the spinner. */
  rightText?: ReactNode;
  /** Shown under the spinner. */
  bottomText?: ReactNode;
  /**
   * Laid over `style`, so it wins against a background colour given there.
   */
  backgroundColor?: ColorName | undefined;
}

/** Stands in for its content, or beside it, while that loads. */
export function LoadingBox({
  loading = false,
  hideChildrenOnLoading = false,
  spinnerWidth = 40,
  spinnerColor,
  rightText,
  bottomText,
  backgroundColor,
  style,
  children,
  ...props
}: LoadingBoxProps) {
  // Centres the spinner when nothing stands beside it; a `justifyContent` from the caller still
  // wins.
  const isAlone = loading && (hideChildrenOnLoading || !children);
  return (
    <Box
      aria-busy={loading}
      justifyContent={isAlone ? 'center' : undefined}
      {...props}
      style={{ ...style, ...(backgroundColor && { backgroundColor: fillColor(backgroundColor) }) }}
    >
      {loading && (
        <Box role="status" flexDirection="column" center="both" gap="sm" p="sm">
          <Box center="both" gap="sm">
            <Spinner width={spinnerWidth} color={spinnerColor} />
            {rightText && <Label color="medium-gray">{rightText}</Label>}
          </Box>
          {bottomText && (
            <Label color="medium-gray" style={{ textAlign: 'center' }}>
              {bottomText}
            </Label>
          )}
        </Box>
      )}
      {!(loading && hideChildrenOnLoading) && children}
    </Box>
  );
}

/*
 * Draws a column with an optional title above its content.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { Label } from './Label';

/**
 * The HTML `title` is a string; it is left out so that a node can take its place.
 */
interface CardBlockProps extends Omit<BoxProps, 'title'> {
  title?: ReactNode;
}

/** A titled part of a card. */
export function CardBlock({ title, children, ...props }: CardBlockProps) {
  return (
    <Box flexDirection="column" {...props}>
      {title && (
        <Label display="block" size="light" fontStyle="italic" color="medium-gray" mb="xs">
          {title}
        </Label>
      )}
      {children}
    </Box>
  );
}

/*
 * Draws a Box with the card's frame and offers a header and a block as parts of it.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { CardBlock } from './CardBlock';
import { classNames } from './htmlEnhancer';
import { Label } from './Label';
import './Card.css';

/** The framed container. */
export function Card({ className, ...props }: BoxProps) {
  return <Box className={classNames('tvx-card', className)} {...props} />;
}

function CardHeader({ title, description }: { title?: ReactNode; description?: ReactNode }) {
  return (
    <Box Component="header" flexDirection="column" gap="xxs" mb="md">
      <Label Component="h3">{title}</Label>
      {description && (
        <Label size="light" color="medium-gray">
          {description}
        </Label>
      )}
    </Box>
  );
}

// Hung on the function, so that one import of Card also brings `Card.Header` and `Card.Block`.
Card.Header = CardHeader;
Card.Block = CardBlock;

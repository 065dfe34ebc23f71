/*
 * Lays out the inside of a modal as boxes: header, content, footer and a heading with an optional
 * second line. Header, content and footer join the caller's `className` to their own, so it adds
 * to the styling and does not replace it.
 */
import { Children } from 'react';
import { Box, type BoxProps } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';

/** The region under the title bar; it stays while the content scrolls. */
export function ModalHeader({ className, ...props }: BoxProps) {
  return <Box {...props} className={classNames('tvx-modal__header', className)} />;
}

export function ModalContent({ className, ...props }: BoxProps) {
  return <Box {...props} className={classNames('tvx-modal__content', className)} />;
}

/** The buttons: a neutral one to cancel first, the confirming one last. */
export function ModalFooter({ className, children, ...props }: BoxProps) {
  // `Children.count` also counts empty children: a button beside a `false` from a condition makes
  // 2 and gets the class for several, while a fragment counts as 1.
  return (
    <Box
      gap={4}
      data-testid="modalFooter"
      {...props}
      className={classNames(
        'tvx-modal__footer',
        Children.count(children) > 1 && 'modal__footer--multiple-child',
        className,
      )}
    >
      {children}
    </Box>
  );
}

interface ModalHeadingProps extends Omit<BoxProps, 'title'> {
  title: string;
  /**
   * Left out or empty, it draws no second label.
   */
  subTitle?: string;
}

export function ModalHeading({ title, subTitle, ...props }: ModalHeadingProps) {
  return (
    <Box flexDirection="column" gap={1} {...props}>
      <Label size="big" fontStyle="bold" color="dark-blue">
        {title}
      </Label>
      {subTitle && (
        <Label size="light" color="medium-gray">
          {subTitle}
        </Label>
      )}
    </Box>
  );
}

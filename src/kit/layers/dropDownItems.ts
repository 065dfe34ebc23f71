import { Children, cloneElement, isValidElement, type MouseEvent, type ReactNode } from 'react';

/** What can be pressed in or around a list that opens below a button. */
export type Clickable = { onClick?: (event: MouseEvent) => void; isVisible?: boolean };

/** The content of such a list: it learns whether it is in sight, and tells its presses to who wants them. */
export const dropDownItems = (
  children: ReactNode,
  isVisible: boolean,
  onPress: (() => void) | undefined,
): ReactNode =>
  Children.map(children, (child) =>
    isValidElement<Clickable>(child)
      ? cloneElement(child, {
          // An element of the page has no such attribute.
          ...(typeof child.type !== 'string' && { isVisible }),
          onClick(event: MouseEvent) {
            child.props.onClick?.(event);
            if (onPress && !isFollowed(event)) onPress();
          },
        })
      : child,
  );

/** A press on a label becomes one on its control, which must still be there. */
function isFollowed({ target }: MouseEvent): boolean {
  const control = (target as Element).closest('label')?.control;
  return Boolean(control) && control !== target;
}

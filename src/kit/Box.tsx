import type { AllHTMLAttributes, ElementType, Ref } from 'react';
import { classNames, htmlEnhancer } from './htmlEnhancer';
import type { LayoutAttributes } from './layoutAttributes';
import './Box.css';

/** Layout attributes beside everything that an element takes. */
export interface BoxProps
  extends LayoutAttributes,
    Omit<AllHTMLAttributes<HTMLElement>, keyof LayoutAttributes> {
  /** The element to draw; a "label" with `htmlFor` makes a whole row the label of its control. */
  Component?: ElementType | undefined;
  ref?: Ref<HTMLElement> | undefined;
  'data-testid'?: string | undefined;
}

/** The layout container: a row, unless its attributes say otherwise. */
export function Box({ Component = 'div', className, ...props }: BoxProps) {
  return <Component {...htmlEnhancer({ className: classNames('tvx-box', className), ...props })} />;
}

import { useIsActive, useSref } from '@uirouter/react';
import type { MouseEvent, ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';

interface StateLinkProps {
  to: string;
  params?: Record<string, unknown>;
  className?: string;
  /** Added while the state, or one below it, is open. */
  activeClassName?: string;
  /** The states below it don't count as open. */
  isExact?: boolean;
  /** A screen that belongs to it is open elsewhere. */
  isOpenElsewhere?: boolean;
  /** Preventing the default of the event keeps the person here. */
  onFollow?: ((event: MouseEvent) => void) | undefined;
  title?: string;
  'data-testid'?: string;
  children: ReactNode;
}

/** A real link to a screen: it opens in a new tab too, and can be copied. */
export function StateLink({
  to,
  params = {},
  className,
  activeClassName,
  isExact = false,
  isOpenElsewhere = false,
  onFollow,
  children,
  ...props
}: StateLinkProps) {
  const { href, onClick } = useSref(to, params);
  const isOpen = useIsActive(to, params, isExact) || isOpenElsewhere;
  const isActive = isOpen && activeClassName !== undefined;
  const follow = (event: MouseEvent) => {
    onFollow?.(event);
    onClick(event);
  };
  return (
    <a
      {...props}
      href={href}
      onClick={follow}
      className={classNames(className, isActive && activeClassName)}
      aria-current={isActive ? 'page' : undefined}
    >
      {children}
    </a>
  );
}

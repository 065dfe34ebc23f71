import { useCurrentStateAndParams, useIsActive, useSref } from '@uirouter/react';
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
  /** States elsewhere that count as open as well. */
  alsoActiveIn?: readonly string[] | undefined;
  /** Preventing the default of the event keeps the person here. */
  onFollow?: ((event: MouseEvent) => void) | undefined;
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
  alsoActiveIn = [],
  onFollow,
  children,
  ...props
}: StateLinkProps) {
  const { href, onClick } = useSref(to, params);
  const { state } = useCurrentStateAndParams();
  const isOpen = useIsActive(to, params, isExact) || alsoActiveIn.includes(state?.name ?? '');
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

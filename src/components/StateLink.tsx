import { useSrefActive } from '@uirouter/react';
import type { ReactNode } from 'react';

interface StateLinkProps {
  to: string;
  params?: Record<string, unknown>;
  className?: string;
  /** Added while the state, or one below it, is open. */
  activeClassName?: string;
  children: ReactNode;
}

/** A real link to a screen: it opens in a new tab too, and can be copied. */
export function StateLink({
  to,
  params = {},
  className,
  activeClassName = '',
  children,
}: StateLinkProps) {
  const { href, onClick, className: active } = useSrefActive(to, params, activeClassName);
  return (
    <a
      href={href}
      onClick={onClick}
      className={`${className ?? ''} ${active ?? ''}`}
      aria-current={active ? 'page' : undefined}
    >
      {children}
    </a>
  );
}

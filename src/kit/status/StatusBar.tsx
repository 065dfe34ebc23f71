/*
 * Lays out one short message in a bar whose variant is turned into a class. A plain string is
 * wrapped in a small label that can be cut short; other children are placed as they are and bring
 * their own layout.
 */
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import './StatusBar.css';

interface StatusBarProps {
  variant?: 'neutral' | 'positive' | 'negative' | 'success' | 'warning' | undefined;
  className?: string | undefined;
  children?: ReactNode;
}

/** A coloured bar with a message of one line. */
export function StatusBar({ variant = 'neutral', className, children }: StatusBarProps) {
  return (
    <Box
      px="xs"
      center="both"
      gap="xs"
      data-testid="agent-status-bar-container"
      className={classNames('tvx-status-bar', `tvx-status-bar--${variant}`, className)}
    >
      {typeof children === 'string' ? (
        <Label size="small" ellipsis>
          {children}
        </Label>
      ) : (
        children
      )}
    </Box>
  );
}

/*
 * Puts the text and the kit's toggle in one label element, which ties them together; the other
 * props go to the toggle.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Box } from '@/kit/Box';
import { Toggle } from '@/kit/Toggle';

/** A switch behind its text. */
export function TvxToggle({
  children,
  ...props
}: ComponentProps<typeof Toggle> & { children: ReactNode }) {
  return (
    <Box Component="label" alignItems="center" gap="sm">
      {children}
      <Toggle {...props} />
    </Box>
  );
}

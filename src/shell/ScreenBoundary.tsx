import { type ReactNode, useEffect } from 'react';
import { Boundary } from '@/kit/Boundary';
import { Box } from '@/kit/Box';
import { translate } from '@/kit/kit.texts';
import { NotLoaded } from '@/kit/NotLoaded';
import { removeInitialLoader } from './initialLoader';

/** A screen that breaks, or whose script does not arrive, leaves the rest of the application usable. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary fallback={<BrokenScreen />}>{children}</Boundary>
);

function BrokenScreen() {
  // The first screen may be the one that doesn't come.
  useEffect(removeInitialLoader, []);
  return (
    <Box p="lg">
      <NotLoaded
        iconName="alert"
        title={translate('SCREEN.BROKEN')}
        hint={translate('SCREEN.BROKEN_HINT')}
      />
    </Box>
  );
}

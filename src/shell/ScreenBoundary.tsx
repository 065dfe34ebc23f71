import type { ReactNode } from 'react';
import { Boundary } from '@/kit/Boundary';
import { Box } from '@/kit/Box';
import { translate } from '@/kit/kit.texts';
import { NotLoaded } from '@/kit/NotLoaded';

/** A screen that breaks, or whose script does not arrive, leaves the rest of the application usable. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary fallback={<BrokenScreen />}>{children}</Boundary>
);

const BrokenScreen = () => (
  <Box p="lg">
    <NotLoaded
      iconName="alert"
      title={translate('SCREEN.BROKEN')}
      hint={translate('SCREEN.BROKEN_HINT')}
    />
  </Box>
);

import type { ReactNode } from 'react';
import { Boundary } from '@/kit/Boundary';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { translate } from '@/kit/kit.texts';
import { loadPageAgain } from '@/kit/loadPageAgain';
import { Placeholder } from '@/kit/Placeholder';

/** A screen that breaks, or whose script does not arrive, leaves the rest of the application usable. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary fallback={<BrokenScreen />}>{children}</Boundary>
);

const BrokenScreen = () => (
  <Box p="lg">
    <Placeholder
      role="alert"
      iconName="alert"
      title={translate('SCREEN.BROKEN')}
      hint={translate('SCREEN.BROKEN_HINT')}
    >
      <Button onClick={() => void loadPageAgain()}>{translate('SCREEN.RELOAD')}</Button>
    </Placeholder>
  </Box>
);

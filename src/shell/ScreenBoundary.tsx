import { Component, type ReactNode } from 'react';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { translate } from '@/kit/kit.texts';
import { loadPageAgain } from '@/kit/loadPageAgain';
import { Placeholder } from '@/kit/Placeholder';

/** A screen that breaks, or whose script does not arrive, leaves the rest of the application usable. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: Error): void {
    reportError(error);
  }

  override render(): ReactNode {
    if (!this.state.isBroken) return this.props.children;
    return (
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
  }
}

import { Component, type ReactNode } from 'react';
import { translate } from '@/platform/texts';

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
      <div role="alert" className="tvx-screen-broken">
        <h2>{translate('SCREEN.BROKEN')}</h2>
        <p>{translate('SCREEN.BROKEN_HINT')}</p>
        <button type="button" onClick={() => location.reload()}>
          {translate('SCREEN.RELOAD')}
        </button>
      </div>
    );
  }
}

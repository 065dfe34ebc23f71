import { Component, type ReactNode } from 'react';

interface BoundaryProps {
  /** Stands in place of what breaks. */
  fallback: ReactNode;
  children: ReactNode;
}

/** Keeps what breaks from taking along what stands beside it, and reports the error. */
export class Boundary extends Component<BoundaryProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: Error): void {
    reportError(error);
  }

  override render(): ReactNode {
    return this.state.isBroken ? this.props.fallback : this.props.children;
  }
}

import { type ReactNode, Suspense } from 'react';
import { ProductName } from '@/components/ProductName';
import { classNames } from '@/kit/htmlEnhancer';
import { lazyPart } from '@/kit/lazyPart';
import './WelcomeScreen.css';

const Introduction = lazyPart(async () => (await import('./Introduction')).Introduction);

interface WelcomeFrameProps {
  /** Where the collector runs that leads somebody here. */
  platform?: string | undefined;
  /** The way in stands beside the introduction, on narrow screens in its place. */
  isPanelOpen: boolean;
  children: ReactNode;
}

/** For everybody who is not signed in: what the product is, and beside it the way in. */
export function WelcomeFrame({ platform, isPanelOpen, children }: WelcomeFrameProps) {
  return (
    <div className={classNames('tvx-welcome tvx-night', isPanelOpen && 'tvx-welcome--sign-in')}>
      <header className="tvx-welcome__header">
        <ProductName />
      </header>
      <div className="tvx-welcome__introduction">
        <Suspense>
          <Introduction platform={platform} />
        </Suspense>
      </div>
      {children}
    </div>
  );
}

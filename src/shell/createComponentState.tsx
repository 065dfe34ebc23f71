import type { ReactStateDeclaration } from '@uirouter/react';
import { lazy, Suspense } from 'react';
import { PopupProvider } from '@/kit/layers/PopupProvider';
import { slot } from '@/platform/feature';
import { ScreenBoundary } from './ScreenBoundary';
import type { ScreenState } from './screenState';
import { View } from './View';

/** A router state out of a feature's description of its screen. */
export function createComponentState({
  name,
  url,
  params,
  access: _access,
  component,
  ...options
}: ScreenState): ReactStateDeclaration {
  const Screen = lazy(async () => ({ default: await component() }));

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each state, at start-up
  function FramedScreen() {
    const [banner] = options.hasAgentStatusBanner ? slot('siteBanner') : [];
    return (
      <View {...options} banner={banner}>
        <ScreenBoundary>
          <PopupProvider>
            <Suspense>
              <Screen />
            </Suspense>
          </PopupProvider>
        </ScreenBoundary>
      </View>
    );
  }

  return {
    name,
    // Screens below the open site take the place of the site's own screen.
    ...(name.startsWith('app.')
      ? { views: { '$default@app': { component: FramedScreen } } }
      : { component: FramedScreen }),
    ...(url !== undefined && { url }),
    ...(params && { params }),
  };
}

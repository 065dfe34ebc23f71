import type { ReactStateDeclaration } from '@uirouter/react';
import { type ComponentType, lazy, Suspense } from 'react';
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
  frame,
  ...options
}: ScreenState): ReactStateDeclaration {
  const Screen = lazyScreen(component);
  const isInApplication = name.startsWith('app.');

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each state, at start-up
  function FramedScreen() {
    return (
      <View {...options}>
        <Screen />
      </View>
    );
  }

  return {
    name,
    views: {
      ...(frame && { '$default@app': { component: lazyScreen(frame) } }),
      [`$default@${isInApplication ? placeOf(name) : ''}`]: { component: FramedScreen },
    },
    ...(url !== undefined && { url }),
    ...(params && { params }),
  };
}

/** A screen whose script is fetched when it is first drawn. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  const Screen = lazy(async () => ({ default: await load() }));
  return () => (
    <ScreenBoundary>
      <PopupProvider>
        <Suspense>
          <Screen />
        </Suspense>
      </PopupProvider>
    </ScreenBoundary>
  );
}

/** A screen takes the place of the one above it: in the frame that they share, else in the application's. */
function placeOf(name: string): string {
  const framing = slot('states').find(
    (state) => state.frame && `${name}.`.startsWith(`${state.name}.`),
  );
  return framing?.name ?? 'app';
}

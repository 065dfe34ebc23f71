import type { ResolvableLiteral } from '@uirouter/core';
import type { ReactStateDeclaration } from '@uirouter/react';
import { type ComponentType, lazy, Suspense, useState } from 'react';
import { fetchScript } from '@/kit/fetchScript';
import { PopupProvider } from '@/kit/layers/PopupProvider';
import { areScriptsInReach } from '@/kit/loadPageAgain';
import { slot } from '@/platform/feature';
import { loadPageUnasked } from './loadPageUnasked';
import { ScreenBoundary } from './ScreenBoundary';
import type { ScreenState } from './screenState';
import { View } from './View';

/** A router state out of a feature's description of its screen. */
export function createComponentState(
  {
    name,
    url,
    params,
    access: _access,
    hasOwnHeader: _header,
    siteTab: _tab,
    shrinksMenu = false,
    component,
    frame,
    redirectTo,
    ...options
  }: ScreenState,
  /** What has to be there before the screen opens. */
  resolve: ResolvableLiteral[] = [],
): ReactStateDeclaration {
  const Screen = lazyScreen(component);
  const Frame = frame && lazyScreen(frame);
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
      ...(Frame && { '$default@app': { component: Frame } }),
      [`$default@${isInApplication ? placeOf(name) : ''}`]: { component: FramedScreen },
    },
    // Its scripts come along with the data on the way there, also with that of the states above it, so
    // that nobody sees an empty frame. If they don't, the screen says so.
    resolve: [
      ...resolve,
      {
        token: 'scripts',
        policy: { when: 'EAGER', async: 'NOWAIT' },
        resolveFn: () => Promise.allSettled([Screen.fetchScript(), Frame?.fetchScript()]),
      },
      { token: 'screen', deps: ['scripts'], resolveFn: () => {} },
    ],
    ...(url !== undefined && { url }),
    ...(params && { params }),
    ...(redirectTo && { redirectTo }),
    data: { shrinksMenu },
  };
}

/** A screen whose script is fetched on the way there, or at the latest when it is drawn. */
export function lazyScreen(load: () => Promise<ComponentType>) {
  let loaded: ComponentType | undefined;
  const fetchScreen = async () => {
    loaded = await fetchScript(load);
    return loaded;
  };
  const Later = lazy(async () => ({ default: await fetchScreen() }));

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each state, at start-up
  function Screen() {
    // React holds back for a third of a second what it had to wait for, so it only waits if it must.
    const [Content, setContent] = useState(() => loaded ?? Later);
    const openAgain = async (lifetime: AbortSignal) => {
      if (!(await areScriptsInReach())) return;
      try {
        const Arrived = await fetchScreen();
        setContent(() => Arrived);
      } catch {
        // Most browsers never ask again for what they have asked for in vain.
        await loadPageUnasked(lifetime);
      }
    };
    return (
      // What comes late stands in a new boundary: the one before is broken for good.
      <ScreenBoundary key={String(Content === Later)} openAgain={openAgain}>
        <PopupProvider>
          <Suspense>
            <Content />
          </Suspense>
        </PopupProvider>
      </ScreenBoundary>
    );
  }
  return Object.assign(Screen, { fetchScript: fetchScreen });
}

/** A screen takes the place of the one above it: in the frame that they share, else in the application's. */
function placeOf(name: string): string {
  const framing = slot('states').find(
    (state) => state.frame && `${name}.`.startsWith(`${state.name}.`),
  );
  return framing?.name ?? 'app';
}

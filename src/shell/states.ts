import type { ResolvableLiteral, Transition } from '@uirouter/core';
import type { ReactStateDeclaration } from '@uirouter/react';
import { neededScript } from '@/components/neededScript';
import { slot } from '@/platform/feature';
import { admitSoon } from './admitUser';
import { agreementResolve } from './agreementResolve';
import { createComponentState, lazyScreen } from './createComponentState';
import type { ScreenState } from './screenState';

const Frame = lazyScreen(async () => (await import('./AppFrame')).AppFrame);
export const fetchFrame = Frame.fetchScript;

/** Services and parts of all features: every screen but the first list waits for them. */
const importFeatures = () => import('./featureServices');
const fetchFeatures = () => neededScript(importFeatures);
const features = { token: 'features', resolveFn: fetchFeatures };

/** The two states that hold others: the signed-in application and the open site. */
const app: ReactStateDeclaration = {
  name: 'app',
  abstract: true,
  component: Frame,
  resolve: [
    // On its way together with the sites, not after them. If it does not arrive, it says so itself.
    { token: 'frame', resolveFn: () => Promise.allSettled([Frame.fetchScript()]) },
    { token: 'isLoggedUser', resolveFn: admitSoon },
    { token: 'agreement', deps: ['isLoggedUser'], resolveFn: agreementResolve },
    {
      token: 'sites',
      deps: ['agreement'],
      resolveFn: async () =>
        (await neededScript(() => import('./shellStateResolve'))).shellStateResolve(),
    },
  ],
};

const importSiteResolve = () => import('./siteStateResolve');
const siteResolve = {
  token: 'site',
  deps: ['$transition$', 'sites', 'features'],
  resolveFn: async (transition: Transition) => {
    const { siteStateResolve } = await neededScript(importSiteResolve);
    // Scripts may come in another order than they were asked for: a site that was left must not end the next one.
    if (!transition.isActive()) throw new DOMException('Another screen is opening', 'AbortError');
    return siteStateResolve(transition.params().agentId);
  },
};

export function routerStates(): ReactStateDeclaration[] {
  return [app, ...slot('states').map((state) => createComponentState(state, neededBy(state)))];
}

function neededBy({ name, comesFirst }: ScreenState): ResolvableLiteral[] {
  if (name === 'app.agent') return [features, siteResolve];
  return comesFirst || !name.startsWith('app.') ? [] : [features];
}

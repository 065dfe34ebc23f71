import type { UIRouter } from '@uirouter/core';
import { afterPaint } from '@/platform/afterPaint';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { fetchFrame } from './states';

/**
 * Most people see the list of sites first. Its scripts are on their way while they type their password,
 * or while the session of an earlier visit opens.
 */
export function fetchFirstListAhead({ transitionService }: UIRouter): void {
  if (inject('$localStorage').get('tarvex.userId')) fetchFirstList();
  transitionService.onSuccess({ to: 'welcome' }, () => void afterPaint(fetchFirstList));
}

function fetchFirstList(): void {
  const list = slot('states').find(({ name }) => name === 'app.sitesExplorer');
  const scripts = [
    import('./allServices'),
    fetchFrame(),
    import('./shellStateResolve'),
    list?.component(),
    import('./siteStateResolve'),
  ];
  // What does not arrive now is asked for again by whoever needs it, who then also tells.
  void Promise.allSettled(scripts);
}

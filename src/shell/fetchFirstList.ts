import type { UIRouter } from '@uirouter/core';
import { fetchScript } from '@/kit/fetchScript';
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
  // The next screen waits for the features, so they come as soon as the list is drawn.
  const comesFirst = (state?: { name?: string }) =>
    slot('states').some((screen) => screen.name === state?.name && screen.comesFirst);
  transitionService.onSuccess({ to: comesFirst }, () => void afterPaint(fetchAhead));
}

const fetchAhead = () => void fetchScript(() => import('./featureServices')).catch(untold);

function fetchFirstList(): void {
  const list = slot('states').find(({ name }) => name === 'app.sitesExplorer');
  const scripts = [
    () => import('./listServices'),
    fetchFrame,
    () => import('./shellStateResolve'),
    async () => list?.component(),
    () => import('./siteStateResolve'),
  ];
  for (const load of scripts) fetchScript<unknown>(load).catch(untold);
}

/** What does not arrive now is asked for again by whoever needs it, who then also tells. */
const untold = () => {};

/*
 * Runs a real Leaflet map in an 800 by 800 pixel element and checks it through the labels of its
 * clusters and the calls of `onMove`. A fresh map is made before each test and removed after it,
 * which also aborts requests for outlines that are still open. The tests pass whole lists to
 * `map.show`, so a second call checks how the markers follow a change.
 */
import { screen } from '@testing-library/react';
import { type Transition, UIRouter } from '@uirouter/core';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { registerServices } from '@/platform/injector';
import '../../../tests/support/sampleSession';
import type { HealthColor } from '../list/siteHealth';
import { createSitesMap, type SitesMapHandle } from './createSitesMap';
import type { MapSite } from './siteMarkers';

let map: SitesMapHandle;
const onMove = vi.fn();

beforeEach(() => {
  // Without layout the DOM would report a size of 0, and Leaflet needs a real one to fit bounds
  // and to find the centre.
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(800);
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(800);
  vi.stubGlobal('fetch', async () => Response.json({ objects: {} }));
  const element = document.body.appendChild(document.createElement('div'));
  map = createSitesMap(element, { onMove, onChoose: () => {} });
});
afterEach(() => map.remove());

/** All in one town. */
const sites = (...colors: HealthColor[]): MapSite[] =>
  colors.map((color, index) => ({
    id: index + 1,
    name: `Site ${index + 1}`,
    latitude: 53.5 + index / 10_000,
    longitude: 10,
    color,
  }));
/**
 * The sites lie at most about 0.005 degrees apart, less than a pixel at zoom 6, the closest that
 * fitting goes, so they form one cluster.
 */
const online = Array<HealthColor>(50).fill('online');
const clusters = () =>
  screen.getAllByRole('button').map((cluster) => cluster.getAttribute('aria-label'));

// The label names the worst state first and leaves out states without sites; that first state also
// gives the cluster its class.
it.each<[HealthColor[], string]>([
  [online, '50 sites: Online 50'],
  [[...online, 'favourites'], '51 sites: Has issues 1, Online 50'],
  [['favourites', ...online, 'offline'], '52 sites: Offline 1, Has issues 1, Online 50'],
])('gives a cluster the colour of its worst site', (colors, expected) => {
  map.show(sites(...colors), undefined);
  expect(clusters()).toEqual([expected]);
});

it('turns a cluster red when one of its sites goes down, and back when it recovers', () => {
  map.show(sites('online', ...online), undefined);
  // Same ids, names and places: the marker stays and only gets another icon, so the cluster has to
  // be refreshed for its label to change.
  map.show(sites('offline', ...online), undefined);
  expect(clusters()).toEqual(['51 sites: Offline 1, Online 50']);
  map.show(sites('online', ...online), undefined);
  expect(clusters()).toEqual(['51 sites: Online 51']);
  // Ids 2 to 50 remain: site 1 is cut off and site 51 is no longer in the list, hence 49.
  map.show(sites(...online).slice(1), undefined);
  expect(clusters()).toEqual(['49 sites: Online 49']);
});

it('keeps to itself where it went on its own, and tells where a person moved it', () => {
  map.show(sites('online'), undefined);
  // Both calls move the map, first to fit the site and then to the given position, but `place`
  // mutes `moveend` meanwhile.
  map.show(sites('online'), { latitude: 45, longitude: 7, zoom: 5 });
  expect(onMove).not.toHaveBeenCalled();
  map.zoomBy(1);
  // The centre is calculated back from pixels, so it is only close to 45 and 7.
  expect(onMove).toHaveBeenCalledWith({
    latitude: expect.closeTo(45),
    longitude: expect.closeTo(7),
    zoom: 6,
  });
});

it('gives up the fine coasts on the way to another screen, and asks again once it is moved', async () => {
  const transitionService = new UIRouter().transitionService;
  const onStart = vi.spyOn(transitionService, 'onStart');
  registerServices({ router: () => ({ transitionService }) as UIRouter });
  const asked: AbortSignal[] = [];
  // Replaced only now, after `beforeEach` has sent the request for the coarse outlines, so `asked`
  // counts just the fine ones. The promise stays open until its signal aborts.
  vi.stubGlobal('fetch', (_: string, { signal }: { signal: AbortSignal }) => {
    asked.push(signal);
    return new Promise((_, reject) => {
      signal.onabort = () => reject(signal.reason);
    });
  });
  // Calls the hook that was registered last, as the router would at the start of a transition.
  const change = (isDynamic: boolean) =>
    onStart.mock.lastCall?.[1]({ dynamic: () => isDynamic } as Transition);

  // Zoom 5 is beyond the 4 from which fine outlines are read.
  map.show(sites('online'), { latitude: 45, longitude: 7, zoom: 5 });
  await vi.waitFor(() => expect(asked).toHaveLength(1));
  // A dynamic transition only changes the address, which follows the map, so the request must go
  // on.
  change(true);
  expect(asked[0]?.aborted).toBe(false);
  change(false);
  expect(asked[0]?.aborted).toBe(true);
  // The failed request is forgotten a moment after the abort, and a move before that would still
  // meet the old promise; so the move is repeated until a second request is there.
  await vi.waitFor(() => {
    map.zoomBy(1);
    expect(asked).toHaveLength(2);
  });
});

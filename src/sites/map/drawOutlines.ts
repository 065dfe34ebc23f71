import {
  type Map as LeafletMap,
  layerGroup,
  type Polygon,
  type PolylineOptions,
  polygon,
} from 'leaflet';
import fineWorld from 'world-atlas/countries-50m.json?url';
import coarseWorld from 'world-atlas/countries-110m.json?url';
import { logFailure } from '@/api/failure';
import { injectOptional } from '@/platform/injector';
import { latestLifetime } from '@/platform/lifetime';
import { countryOutlines } from './countryOutlines';

/** Coarse coasts do for a look at whole continents. */
const FINE_FROM = 4;
/** Milliseconds of work after which whatever a person does has its turn. */
const STEP = 8;

const land: PolylineOptions = { className: 'tvx-sites-map__land', interactive: false };

/**
 * Draws the countries: at once with few points, and from nearby those in view with many. To draw all of
 * these together would freeze the page.
 */
export async function drawOutlines(map: LeafletMap, lifetime: AbortSignal): Promise<void> {
  const outlines = await readOutlines(coarseWorld, lifetime);
  const coarse = polygon(
    outlines.flatMap((outline) => outline()),
    land,
  ).addTo(map);
  const fine = layerGroup().addTo(map);
  const nextView = latestLifetime(lifetime);
  let countries: Promise<(() => Polygon)[]> | undefined;

  const refine = async (view: AbortSignal) => {
    countries ??= readCountries(lifetime).catch((error) => {
      // The next move of the map tries again.
      countries = undefined;
      throw error;
    });
    const bounds = map.getBounds().pad(0.5);
    await inSteps(await countries, view, (country) => {
      if (bounds.intersects(country().getBounds())) fine.addLayer(country());
      else fine.removeLayer(country());
    });
    coarse.remove();
  };
  const followView = () => {
    const view = nextView();
    if (map.getZoom() >= FINE_FROM) {
      refine(view).catch((error) => logFailure('The map has no fine outlines', error));
      return;
    }
    coarse.addTo(map);
    fine.clearLayers();
  };
  map.on('moveend', followView);
  followView();
}

/** On a slow line the next screen would wait until they are there: they are given up on the way to it. */
async function readCountries(lifetime: AbortSignal): Promise<(() => Polygon)[]> {
  const stay = new AbortController();
  const stopListening = injectOptional('router')?.transitionService.onStart({}, (transition) => {
    // The address follows the map.
    if (!transition.dynamic()) stay.abort();
  });
  try {
    const outlines = await readOutlines(fineWorld, AbortSignal.any([lifetime, stay.signal]));
    return outlines.map(drawnOnce);
  } finally {
    stopListening?.();
  }
}

async function readOutlines(world: string, lifetime: AbortSignal) {
  const answer = await fetch(world, { signal: lifetime });
  if (!answer.ok) throw new Error(`No answer but ${answer.status}`);
  const outlines = countryOutlines(await answer.json());
  lifetime.throwIfAborted();
  return outlines;
}

function drawnOnce(outline: ReturnType<typeof countryOutlines>[number]): () => Polygon {
  let country: Polygon | undefined;
  return () => {
    country ??= polygon(outline(), land);
    return country;
  };
}

async function inSteps<Item>(
  items: readonly Item[],
  lifetime: AbortSignal,
  work: (item: Item) => void,
): Promise<void> {
  let start = Number.NEGATIVE_INFINITY;
  for (const item of items) {
    if (performance.now() - start > STEP) {
      await new Promise((resolve) => setTimeout(resolve));
      lifetime.throwIfAborted();
      start = performance.now();
    }
    work(item);
  }
}

import { logFailure } from '@/api/failure';
import { loadScript } from '@/platform/loadScript';
import { settings } from '@/platform/settings';

export interface Prediction {
  place_id: string;
  /** The parts of the place's name, the most exact one first. */
  terms: { value: string }[];
}

/** The service gives numbers or functions that return them. */
export type Position = Record<'latitude' | 'longitude', number | (() => number)>;

export interface Place {
  address_components?: { types: string[]; long_name: string; short_name: string }[];
  geometry?: { location?: Position; access_points?: { location: Position }[] };
}

/** What the script of the maps and places service puts into the page. */
export interface PlacesService {
  predict(
    request: { input: string; types: ['geocode'] },
    tell: (predictions: Prediction[] | null, status: string) => void,
  ): void;
  getDetails(
    request: { placeId: string },
    tell: (place: Place | null, status: string) => void,
  ): void;
}

declare global {
  interface Window {
    placesService?: PlacesService;
  }
}

/** Nothing without the service: an address is then typed by hand. */
export async function loadPlacesService(): Promise<PlacesService | undefined> {
  const { PLACES_URL: address, PLACES_KEY: key } = settings;
  if (!address) return undefined;
  try {
    await loadScript(`${address}?${new URLSearchParams({ key, v: '3', libraries: 'places' })}`);
    const { placesService } = window;
    if (!placesService?.predict || !placesService.getDetails) {
      throw new Error('The script at PLACES_URL offers no placesService with predict, getDetails');
    }
    return placesService;
  } catch (error) {
    logFailure('Addresses are typed by hand', error);
    return undefined;
  }
}

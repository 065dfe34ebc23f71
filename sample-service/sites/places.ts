/**
 * Lists sample cities with their country, coordinates and time zone, each row built by place from
 * plain arguments. The order of the rows matters beyond this list: organizations are named after
 * the cities, four for each, and get their ids by position, so a row put in between would shift
 * the ids of all that follow.
 */
interface Place {
  /**
   * Also the beginning of organization names, such as "Aarhus Museum Trust".
   */
  city: string;
  country: string;
  latitude: number;
  longitude: number;
  /**
   * A name from the IANA time zone database, which need not contain the city: Munich has
   * Europe/Berlin.
   */
  timezone: string;
}

/**
 * Latitude comes before longitude, and as both are numbers the compiler won't notice a swap. Both
 * are in degrees, negative to the south and west: Auckland has the latitude -36.91, Boston the
 * longitude -71.13.
 */
const place = (
  city: string,
  country: string,
  latitude: number,
  longitude: number,
  timezone: string,
): Place => ({ city, country, latitude, longitude, timezone });

/** Where the company looks after networks: mostly across Europe, some far away. */
export const PLACES = [
  place('Hamburg', 'DE', 53.551, 9.993, 'Europe/Berlin'),
  place('Munich', 'DE', 48.137, 11.575, 'Europe/Berlin'),
  place('Cologne', 'DE', 50.937, 6.96, 'Europe/Berlin'),
  place('Leipzig', 'DE', 51.34, 12.374, 'Europe/Berlin'),
  place('Vienna', 'AT', 48.208, 16.372, 'Europe/Vienna'),
  place('Zurich', 'CH', 47.377, 8.541, 'Europe/Zurich'),
  place('Milan', 'IT', 45.464, 9.19, 'Europe/Rome'),
  place('Bologna', 'IT', 44.494, 11.343, 'Europe/Rome'),
  place('Lyon', 'FR', 45.764, 4.836, 'Europe/Paris'),
  place('Nantes', 'FR', 47.218, -1.554, 'Europe/Paris'),
  place('Antwerp', 'BE', 51.219, 4.402, 'Europe/Brussels'),
  place('Utrecht', 'NL', 52.091, 5.122, 'Europe/Amsterdam'),
  place('London', 'GB', 51.507, -0.128, 'Europe/London'),
  place('Bristol', 'GB', 51.454, -2.588, 'Europe/London'),
  place('Edinburgh', 'GB', 55.912, -3.24, 'Europe/London'),
  place('Cork', 'IE', 51.898, -8.476, 'Europe/Dublin'),
  place('Porto', 'PT', 41.17, -8.6, 'Europe/Lisbon'),
  place('Valencia', 'ES', 39.47, -0.376, 'Europe/Madrid'),
  place('Aarhus', 'DK', 56.16, 10.15, 'Europe/Copenhagen'),
  place('Gothenburg', 'SE', 57.709, 11.974, 'Europe/Stockholm'),
  place('Bergen', 'NO', 60.393, 5.324, 'Europe/Oslo'),
  place('Tampere', 'FI', 61.498, 23.761, 'Europe/Helsinki'),
  place('Gdansk', 'PL', 54.352, 18.647, 'Europe/Warsaw'),
  place('Brno', 'CZ', 49.195, 16.608, 'Europe/Prague'),
  place('Thessaloniki', 'GR', 40.69, 22.98, 'Europe/Athens'),
  place('Boston', 'US', 42.35, -71.13, 'America/New_York'),
  place('Denver', 'US', 39.739, -104.99, 'America/Denver'),
  place('Singapore', 'SG', 1.352, 103.82, 'Asia/Singapore'),
  place('Osaka', 'JP', 34.694, 135.502, 'Asia/Tokyo'),
  place('Auckland', 'NZ', -36.91, 174.79, 'Pacific/Auckland'),
] as const;

/** What part of the world a map shows. */
export interface MapPosition {
  latitude: number;
  longitude: number;
  zoom: number;
}

/** As it stands in the address: "53.55_9.99_8"; empty where nobody has moved the map. */
export const writePosition = (position: MapPosition | undefined): string =>
  position
    ? [position.latitude.toFixed(2), position.longitude.toFixed(2), position.zoom].join('_')
    : '';

export function readPosition(text = ''): MapPosition | undefined {
  const numbers = text.split('_').map(Number);
  const [latitude = 0, longitude = 0, zoom = 0] = numbers;
  const isValid = numbers.length === 3 && numbers.every(Number.isFinite);
  return isValid ? { latitude, longitude, zoom } : undefined;
}

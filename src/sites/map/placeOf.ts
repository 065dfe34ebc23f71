import type { AgentRecord } from '@/requests/sites/agentRecord';

/** Where a site stands on the map; nothing while nobody knows where its address is. */
export function placeOf(
  location: AgentRecord['location'],
): { latitude: number; longitude: number } | undefined {
  const [latitude = Number.NaN, longitude = Number.NaN] = [
    location?.latitude,
    location?.longitude,
  ].map((degrees) => Number.parseFloat(String(degrees)));
  const isOnEarth = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return isOnEarth ? { latitude, longitude } : undefined;
}

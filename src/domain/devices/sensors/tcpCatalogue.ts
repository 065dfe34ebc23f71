import { logFailure } from '@/api/failure';
import { now, ONE_DAY } from '@/platform/dates';
import { $localStorage } from '@/platform/localStorage';
import { fetchTcpServices, type TcpServiceAsset } from '@/requests/catalogues/assetRequests';

const CATALOGUE = 'tarvex.tcp.services';
const READ_AT = 'tarvex.tcp.services.update.date';
const KEPT_DAYS = 5;

type TcpCatalogue = Record<string, TcpServiceAsset>;

let asking: Promise<TcpServiceAsset[]> | undefined;

/** Whoever asks while the answer is under way waits for the same one. */
function ask(): Promise<TcpServiceAsset[]> {
  asking ??= fetchTcpServices()
    .then(({ data }) => data)
    .finally(() => {
      asking = undefined;
    });
  return asking;
}

const isService = (entry: TcpServiceAsset | null): entry is TcpServiceAsset =>
  typeof entry?.id === 'number' &&
  typeof entry.name === 'string' &&
  typeof entry.default_port === 'number';

const catalogueOf = (entries: readonly TcpServiceAsset[]): TcpCatalogue =>
  Object.fromEntries(entries.filter(isService).map((entry) => [entry.id, entry]));

/**
 * The services that the monitoring knows, by id. They hardly ever change, so they are kept for some
 * days; an old copy is still better than none. The flag names the copy that all editions share.
 */
export async function readTcpCatalogue(noPrefix = false): Promise<TcpCatalogue> {
  const entries = Object.values($localStorage.getObject<TcpCatalogue>(CATALOGUE, {}, noPrefix));
  const stored = catalogueOf(entries);
  const readAt = $localStorage.getObject<number>(READ_AT, 0, noPrefix);
  const hasStored = Object.keys(stored).length > 0;
  const age = Math.round((now() - readAt) / ONE_DAY);
  if (hasStored && entries.every(isService) && age <= KEPT_DAYS) return stored;

  const answer = await ask().catch((error) => {
    if (!hasStored) throw error;
    logFailure('The catalogue of TCP services stays as it was', error);
    return [];
  });
  const catalogue = catalogueOf(answer);
  if (Object.keys(catalogue).length === 0) return stored;
  $localStorage.setObject(CATALOGUE, catalogue, noPrefix);
  $localStorage.setObject(READ_AT, now(), noPrefix);
  return catalogue;
}

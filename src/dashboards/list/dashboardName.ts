import type { MonitoringDashboard } from '@/requests/dashboards/dashboards';
import { translate } from '../dashboards.texts';

/** Why a dashboard can't have that name, in words. The one that is renamed counts, too. */
export function hasErrorDashboardName(
  name: string,
  dashboards: readonly MonitoringDashboard[],
): string | undefined {
  if (name.length > 255) return translate('MONITORING_DASHBOARDS.NAME.TOO_LONG');
  if (name.length < 3) return translate('MONITORING_DASHBOARDS.NAME.TOO_SHORT');
  const wanted = name.trim().toUpperCase();
  return dashboards.some((other) => other.name.toUpperCase() === wanted)
    ? translate('MONITORING_DASHBOARDS.NAME.ALREADY_EXISTS')
    : undefined;
}

const EMOJI = /\p{Emoji_Presentation}/gu;

/** Two characters that stand for a dashboard; emoji say more than the letters beside them. */
export function getInitialChars(name: string): string {
  const words = name.split(' ', 2);
  const count = words.length === 1 ? 2 : 1;
  return words
    .flatMap((word) => (word.match(EMOJI) ?? [...word]).slice(0, count))
    .join('')
    .toUpperCase();
}

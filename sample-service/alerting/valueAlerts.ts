/*
 * Finds the moments at which watched variables come to meet the condition of their monitoring
 * profile, and makes one alert per moment and channel. Readings are compared on a fixed grid of
 * READ_EVERY, apart from a profile that is due, which is also judged at the end of the period. A
 * call uses up that due mark, so asking twice for the same period can give different answers.
 */
import type { Records } from '../core/records';
import { READ_EVERY } from '../variables/reading';
import { findVariable } from '../variables/variables.records';
import { type SentAlert, shownChannel } from './alertsOf';
import { CONDITIONS } from './conditions';
import type { MonitoringProfile } from './monitoringProfiles.records';

/** Those are told whose condition a watched value has begun to meet, from one moment to another. */
export function valueAlerts(records: Records, from: number, to: number): SentAlert[] {
  return [...records.monitoringProfiles].flatMap(([companyId, profiles]) =>
    [...profiles.values()].flatMap((profile) => {
      // The mark is cleared before channels and variables are looked up, so it is spent even when
      // nobody can be told.
      const isDue = profile.is_due;
      profile.is_due = false;
      const channels = profile.channel_ids.flatMap(
        (id) => records.channels.get(companyId).get(id) ?? [],
      );
      return profile.variable_ids
        .flatMap((id) => beginnings(records, profile, id, { from, to, isDue }))
        .flatMap((alert) => channels.map((channel) => ({ ...alert, ...shownChannel(channel) })));
    }),
  );
}

interface Look {
  from: number;
  to: number;
  isDue: boolean;
}

function beginnings(
  records: Records,
  profile: MonitoringProfile,
  variableId: number,
  { from, to, isDue }: Look,
) {
  const found = findVariable(records, variableId);
  const site = found && records.sites.get(found.siteId);
  if (!site) return [];
  const { device, variable } = found;

  const meets = (at: number) => {
    const value = variable.valueAt(at);
    return value !== null && holds(profile, value, variable.valueAt(at - READ_EVERY));
  };
  // A due profile is told if its condition holds at `to`, even when it began to hold long before.
  const times = isDue && meets(to) ? [to] : [];
  // Starts at the first grid point after `from`: with a step of 300, both 900 and 1000 lead to
  // 1200. A point equal to `from` belongs to the period before.
  for (let at = from - (from % READ_EVERY) + READ_EVERY; at <= to; at += READ_EVERY) {
    if (meets(at) && !meets(at - READ_EVERY)) times.push(at);
  }
  return times
    .filter((at) => at >= (site.settings.quietUntil ?? 0))
    .map((at) => ({
      at,
      event: 'value' as const,
      site_id: site.id,
      ...(device && { device_id: device.id }),
      monitoring_profile_id: profile.id,
    }));
}

function holds(
  { function_id, operands, operands_unit }: MonitoringProfile,
  value: string,
  former: string | null,
): boolean {
  // An operand of 2 with unit MiB becomes "2097152"; without a unit the text stays as typed, so it
  // need not be a number.
  const inBaseUnit = operands.map((operand) =>
    operands_unit ? String(Number(operand) * factorOf(operands_unit)) : operand,
  );
  return CONDITIONS[function_id]?.holds(value, inBaseUnit, former ?? undefined) ?? false;
}

/** How often the base unit fits into one such as "MiB/s". */
function factorOf(unit: string): number {
  // K is 1, M is 2, and so on; a first letter that is not in the list gives -1, which is raised to
  // 0 and so to a factor of 1.
  const power = Math.max(0, ' KMGT'.indexOf(unit.charAt(0)));
  return (unit.includes('i') ? 1024 : 1000) ** power;
}

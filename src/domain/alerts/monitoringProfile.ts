import { idsOf } from '@/requests/alerts/alertRecords';
import type { MonitoringProfileRecord } from '@/requests/alerts/monitoringProfiles';

/** A condition on the value of a variable, and who is told when it holds. */
export interface MonitoringProfile {
  id: number;
  name: string;
  /** In words; a profile made here gets it with the next reading. */
  condition?: string;
  operatorName: string;
  operatorValue: string[];
  operandsUnit: string | null;
  contactChannelIds: number[];
  linkedVariablesCount: number;
  /** It watches the variable that it was read for. */
  attached?: boolean;
  /** Of a profile that watches one metric everywhere, such as "ip_conflict". */
  metric?: string | null;
  /** Where it was made. */
  monitoredDeviceVariable?: {
    variableId: number;
    variablePath: string;
    variableMetric: string | undefined;
  };
}

export const monitoringProfileFromRecord = (
  record: MonitoringProfileRecord,
): MonitoringProfile => ({
  id: record.id,
  name: record.name,
  condition: record.function_repr,
  operatorName: record.function_name,
  operatorValue: [record.operands ?? []].flat().map(String),
  operandsUnit: record.operands_unit,
  contactChannelIds: idsOf(record.channels),
  linkedVariablesCount: record.linked_variables ?? 0,
  attached: record.attached ?? false,
  metric: record.metric ?? null,
});

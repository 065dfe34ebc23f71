import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';

/** A condition on the values of variables, and the channels that are told when it holds. */
export interface MonitoringProfile {
  id: number;
  name: string;
  function_id: number;
  operands: string[];
  operands_unit: string | null;
  channel_ids: number[];
  /** What its variables measure: it may watch all that measure the same. */
  variable_metric: string | null;
  variable_ids: number[];
  /** It was asked to look at them now, whether they have changed or not. */
  is_due: boolean;
  /** Watches one metric of all sites. */
  metric: string | null;
}

declare module '../core/records' {
  interface Records {
    /** By company, then by id. */
    monitoringProfiles: LazyMap<number, Map<number, MonitoringProfile>>;
  }
}

const IP_CONFLICT: MonitoringProfile = {
  id: 1,
  name: 'IP conflicts',
  function_id: 11,
  operands: [],
  operands_unit: null,
  channel_ids: [301],
  variable_metric: null,
  variable_ids: [],
  is_due: false,
  metric: 'ip_conflict',
};

export const records = {
  monitoringProfiles: ({ main }: World) =>
    new LazyMap(
      (companyId: number) =>
        new Map(companyId === main.ownerId ? [[IP_CONFLICT.id, structuredClone(IP_CONFLICT)]] : []),
    ),
};

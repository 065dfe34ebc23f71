import { buildAddress, type Parameters } from '@/api/address';
import { question } from '@/api/question';
import { httpClient } from '@/api/sessionClient';
import type { Kinds } from '@/api/soundFields';
import { soundRecords } from '@/api/soundRecords';
import { now, ONE_DAY } from '@/platform/dates';
import { inject } from '@/platform/injector';

/** A value that the service keeps about a site or a device. */
export interface Variable {
  id: number;
  /** Such as "system/ram/usage". */
  path: string;
  value: string | null;
  value_update_time: string;
  metric: string;
  unit?: string | null;
  save_history: SaveHistory;
  device_id?: number;
}

export const variableKinds: Kinds<Variable> = {
  path: 'text',
  value: 'reading',
  value_update_time: 'time',
  metric: 'text',
  unit: 'text',
};

type SaveHistory = 'ALWAYS' | 'ON_CHANGE' | 'NEVER';

/** Records within records, down to the variables: `{ system: { disk: { physical: { 0: … } } } }`. */
export interface VariableTree {
  [name: string]: VariableTree | Variable;
}

export interface HistoryPoint {
  timestamp: string;
  value: string | number | null;
}

const ofDevice = 'agent/:agent_id/device/:device_id';

function variableAddress(path: string, parameters: Parameters, siteId: number): string {
  return buildAddress(`${inject('configService').getVariableApiUrl()}user/:user_id/${path}`, {
    ...parameters,
    user_id: inject('userService').getRequestId(siteId),
  });
}

/** The slashes of a path stay: it leads to one variable, or to all below it. */
export const deviceVariableApi = {
  getDeviceVariable: (agent_id: number, device_id: number, path: string, lifetime?: AbortSignal) =>
    httpClient.get<Variable[]>(
      variableAddress(`${ofDevice}/variable/:path*`, { agent_id, device_id, path }, agent_id),
      { lifetime },
    ),
  getDeviceVariableTree: (
    agent_id: number,
    device_id: number,
    path: string,
    lifetime?: AbortSignal,
  ) =>
    httpClient.get<VariableTree>(
      variableAddress(`${ofDevice}/variable-tree/:path*`, { agent_id, device_id, path }, agent_id),
      { lifetime },
    ),
  /** Takes the variable's path or its id. */
  deleteDeviceVariable: (agent_id: number, device_id: number, path: string | number) =>
    httpClient.delete(
      variableAddress(`${ofDevice}/variable/:path*`, { agent_id, device_id, path }, agent_id),
    ),
  /** Of a variable that a script has made. Both ends are Unix seconds. */
  getCustomDriverDeviceVariableHistoryWithTimeStamp: (
    agent_id: number,
    device_id: number,
    from: number,
    to: number,
    path: string,
  ) =>
    httpClient.get<HistoryPoint[]>(
      variableAddress(
        `${ofDevice}/variable/:path*/history`,
        { agent_id, device_id, path, from, to },
        agent_id,
      ),
    ),
};

/** What a variable of a site or of its devices was, from one moment to another: milliseconds. */
export async function getVariableHistory(
  siteId: number,
  variable_id: number,
  from: number,
  to: number,
  lifetime?: AbortSignal,
): Promise<HistoryPoint[]> {
  const parameters = { variable_id, from: Math.round(from / 1000), to: Math.round(to / 1000) };
  const { data } = await httpClient.get<HistoryPoint[] | null>(
    variableAddress('variable/:variable_id/history', parameters, siteId),
    { lifetime },
  );
  return data ?? [];
}

export const variableHistory = question(
  'variableHistory',
  async (lifetime, siteId: number, variableId: number, days: number) => {
    const to = now();
    const from = to - days * ONE_DAY;
    return { from, points: await getVariableHistory(siteId, variableId, from, to, lifetime) };
  },
);

/** All variables of a device below a path. */
export const deviceVariables = question(
  'deviceVariables',
  async (lifetime, siteId: number, deviceId: number, path: string) =>
    soundRecords(
      (await deviceVariableApi.getDeviceVariable(siteId, deviceId, path, lifetime)).data,
      'The variables of a device',
      ['id', 'path'],
      variableKinds,
    ),
);

export const deviceVariableTree = question(
  'deviceVariableTree',
  async (lifetime, siteId: number, deviceId: number, path: string) =>
    (await deviceVariableApi.getDeviceVariableTree(siteId, deviceId, path, lifetime)).data,
);

import { createdId } from '@/api/created';
import { logFailure } from '@/api/failure';
import { question } from '@/api/question';
import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';
import type { ChannelReferences } from './alertRecords';

/** A condition on the value of variables, and who is told when it holds. */
export interface MonitoringProfileRecord {
  id: number;
  name: string;
  /** The condition in words. */
  function_repr: string;
  function_name: string;
  operands: string[];
  operands_unit: string | null;
  channels: ChannelReferences;
  linked_variables?: number;
  /** It watches the variable that was asked about. */
  attached?: boolean;
  /** Of a profile that watches one metric everywhere, such as "ip_conflict". */
  metric?: string | null;
}

/** What a person decides about a profile. */
export interface ProfileCondition {
  name: string;
  function_id: number;
  operands: string[];
  operands_unit: string | null;
}

/** What the variables that a profile may watch have in common. */
interface WatchedVariable {
  path: string;
  metric: string | undefined;
}

const profiles = () => userAddress('monitoring-profile');
const profile = (profile_id: number) =>
  userAddress('monitoring-profile/:profile_id', { profile_id });
const variableOf = (profile_id: number, variable_id: number) =>
  userAddress('monitoring-profile/:profile_id/variable/:variable_id', { profile_id, variable_id });
const channelOf = (profile_id: number, channel_id: number) =>
  userAddress('monitoring-profile/:profile_id/channel/:channel_id', { profile_id, channel_id });

export const monitoringProfileApi = {
  async create(condition: ProfileCondition, { path, metric }: WatchedVariable): Promise<number> {
    const variable = { variable_path: path, variable_metric: metric };
    return createdId(await httpClient.post(profiles(), { ...condition, ...variable }));
  },
  update: (id: number, condition: ProfileCondition) => httpClient.put(profile(id), condition),
  deleteProfile: (id: number) => httpClient.delete(profile(id)),

  /** All that could watch the variable; `attached` tells which ones do. */
  getAvailable: (variable_id: number, lifetime?: AbortSignal) =>
    httpClient.get<MonitoringProfileRecord[]>(
      userAddress('monitoring-profile/variable/:variable_id', { variable_id }),
      { lifetime },
    ),
  getByMetric: (metric: string, lifetime?: AbortSignal) =>
    httpClient.get<MonitoringProfileRecord[]>(
      userAddress('monitoring-profile/metric/:metric', { metric }),
      { lifetime },
    ),

  bindVariable: (id: number, variableId: number) => httpClient.post(variableOf(id, variableId)),
  unbindVariable: (id: number, variableId: number) => httpClient.delete(variableOf(id, variableId)),
  addContactChannel: (id: number, channelId: number) => httpClient.post(channelOf(id, channelId)),
  removeContactChannel: (id: number, channelId: number) =>
    httpClient.delete(channelOf(id, channelId)),
  /** Otherwise the condition is first looked at when a value changes. */
  evaluateAllBoundVariables: (id: number) => httpClient.post(`${profile(id)}/evaluation`),

  /** The ids of those variables of a device that somebody is told about. */
  getAlertedVariables: (agent_id: number, device_id: number, lifetime?: AbortSignal) =>
    httpClient.get<number[]>(
      userAddress('agent/:agent_id/device/:device_id/alerted-variable', { agent_id, device_id }),
      { lifetime },
    ),
};

/** Screens of values go on without it. */
export const alertedVariables = question(
  'alertedVariables',
  async (lifetime, siteId: number, deviceId: number): Promise<number[]> => {
    try {
      return (await monitoringProfileApi.getAlertedVariables(siteId, deviceId, lifetime)).data;
    } catch (error) {
      lifetime.throwIfAborted();
      logFailure(
        `Error: unable to retrieve Alerted Variables for Device ${deviceId} of Agent ${siteId}`,
        error,
      );
      return [];
    }
  },
);

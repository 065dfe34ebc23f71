import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';

/** Off for good, unless there is a time, in milliseconds, when they are to be on again. */
export async function setAlertLevel(
  id: number,
  alertLevel: 'ALL' | 'NONE',
  wakeUp?: number,
): Promise<void> {
  const seconds = wakeUp === undefined ? undefined : Math.round(wakeUp / 1000);
  await inject('agentService').setAgentAlertLevel(alertLevel, seconds, id);
  rootScope.$broadcast('AgentAlertLevelUpdateEvent', { id, alertLevel });
}

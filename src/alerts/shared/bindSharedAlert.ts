/*
 * Binds on the service first and touches local state only once that has succeeded, so a rejected
 * request leaves the local ids and the counter as they were. A device also needs its site's id,
 * and its site, if found, is brought up to date too.
 */
import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';
import {
  agentEventProfileBindingHandler,
  deviceEventProfileBindingHandler,
} from '@/requests/alerts/sharedAlertBindings';

/** Lets a shared alert watch this site or device. */
export async function bindSharedAlert(profileId: number, watched: Agent | Device): Promise<void> {
  if (watched.className === 'Device') {
    const { agent_id, id } = watched;
    await deviceEventProfileBindingHandler.setEventProfile(profileId, agent_id, id);
    watched.getAgent()?.syncDeviceEventProfiles(id, profileId);
  } else {
    await agentEventProfileBindingHandler.setEventProfile(profileId, watched.id);
  }
  watched.addEventProfileId(profileId);
  inject('alertService').refreshSharedAlertsCounter();
}

/*
 * Lets a person try the alert services by hand against the open site, with one call for each
 * entry. The two functions below change something and answer with a line that sets the state
 * before beside the state after.
 */
import { inject } from '@/platform/injector';
import { Calls } from '../../gallery/Calls';
import type { GalleryEntry } from '../../gallery/galleryEntry';

export const entry: GalleryEntry = {
  name: 'Services: alerts',
  use: 'Who is told what about the open site, and conditions on its sensors.',
  examples: {
    'On the open site': () => (
      <Calls
        calls={{
          'Give a device its own profile': giveOwnProfile,
          'Alert of the site on and off': switchSiteAlert,
          'Conditions for sensors': () => inject('sensorsService').fetchSensorFunctions(),
          'Triggers of a missing sensor': () => inject('sensorsService').getSensorTriggers(1, 1),
        }}
      />
    ),
  },
  isDrawnOnce: true,
};

async function giveOwnProfile(): Promise<string> {
  const alerts = inject('alertService');
  await alerts.getAlerts(107_001);
  // Copied, so that the old numbers stay even if the service changes its dashboard in place.
  const before = { ...alerts.data.dashboard };
  // Takes the first device that alert 1 still monitors; once that list is empty, the call ends
  // with a message.
  const device = alerts.getAlertById(1)?.monitored_devices[0];
  if (device === undefined) return 'No device has the standard profile any more';
  await alerts.createAlert(device);
  await alerts.updateDeviceCurrentAlert(device, alerts.getDeviceCustomAlert(device), 1);
  const { standard, custom } = alerts.data.dashboard;
  return `Standard ${before.standard} → ${standard}, custom ${before.custom} → ${custom}`;
}

async function switchSiteAlert(): Promise<string> {
  const { createAgentAlert, deleteAgentAlert, data } = inject('alertService');
  await createAgentAlert('new-device', 'mobile');
  // Read before the deletion, as both numbers come from the same `data`.
  const on = data.dashboard.agent;
  await deleteAgentAlert('new-device', 'mobile');
  return `${on} alerts of the site were on, now ${data.dashboard.agent}`;
}

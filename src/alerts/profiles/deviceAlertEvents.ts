/*
 * Lists the device events that can be offered for alerts, leaving out three that are handled
 * apart.
 */
import { question } from '@/api/question';
import { inject } from '@/platform/injector';
import { DEVICE_EVENT } from './rules';

const withOwnCard: readonly number[] = [
  DEVICE_EVENT.performance,
  DEVICE_EVENT.configurationChanged,
  DEVICE_EVENT.configurationMisaligned,
];

/** What the service can tell about a device, by its own names. */
export const alertEvents = question('alertEvents', async () => {
  const options = inject('alertOptionService');
  await options.getAlertOptions();
  // The keys are texts, so they become numbers before they are compared; an event without a name
  // is dropped.
  return Object.entries(options.data.alert_options?.event ?? {})
    .flatMap(([id, event]) => (event?.name ? { id: Number(id), name: String(event.name) } : []))
    .filter(({ id }) => !withOwnCard.includes(id));
});

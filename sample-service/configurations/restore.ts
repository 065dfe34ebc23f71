import { Refusal } from '../core/refusal';
import type { Device } from '../devices/devices.records';
import type { Backup, Configuration } from './Configuration';

interface Wish {
  label?: string | null;
  force_unsafe?: true;
  configuration_type?: 'RUNNING' | 'STARTUP';
}

const POE_SWITCH = 4;
/** Devices of these makers can't go back by themselves when nobody reaches them any more. */
const WITHOUT_ROLLBACK = /Luxul|WatchGuard/;
const VLAN = /^vlan (\d+)\n {4}name .*\n/gm;

export const refused = (why: string) => new Refusal(502, 'DEVICE_REFUSED', why);

/** Makes a device go by a backup. Tells the commands that it refused, with its reason. */
export function restore(
  { user_type, vendor }: Device,
  configuration: Configuration,
  { running, startup }: Backup,
  { label, force_unsafe, configuration_type: type }: Wish,
): string[] {
  if (type === 'RUNNING') {
    configuration.become({ startup: running }, label ?? '');
    return [];
  }
  const wanted = type === 'STARTUP' ? startup : running;
  if (!/^hostname /m.test(wanted)) throw refused('NotValidConfigFile');
  if (WITHOUT_ROLLBACK.test(vendor) && !force_unsafe) {
    throw refused('time-based rollback unavailable');
  }
  const kept = user_type === POE_SWITCH ? usedNetworks(configuration.texts.running, wanted) : [];
  const taken = wanted + kept.join('');
  configuration.become({ running: taken, startup: taken }, label ?? '');
  return kept.map((block) => {
    const id = block.split(/\s/)[1];
    return `no vlan ${id}\n  VLAN ${id} is in use`;
  });
}

/** Networks that are to go, but phones still hang on them. */
function usedNetworks(present: string, wanted: string): string[] {
  const remaining = new Set([...wanted.matchAll(VLAN)].map(([, id]) => id));
  return [...present.matchAll(VLAN)].filter(([, id]) => !remaining.has(id)).map(([block]) => block);
}

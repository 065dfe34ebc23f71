import { compareVersions } from '@/domain/sites/compareVersions';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { type DeviceTemplate, readTemplate } from './deviceTemplate';

/** Grows when files hold something that this version would not understand. */
const VERSION = '1.0';

interface ReadFile {
  template: DeviceTemplate;
  /** It may hold more than is known here. */
  isNewer: boolean;
}

export const writeConfiguration = (data: DeviceRecord): string =>
  JSON.stringify({ version: VERSION, data }, null, 2);

/** Undefined for a text that is no such file. */
export function readConfiguration(text: string): ReadFile | undefined {
  const file = parse(text);
  if (typeof file?.data !== 'object' || file.data === null) return undefined;
  return {
    template: readTemplate(file.data),
    isNewer: compareVersions(String(file.version ?? ''), VERSION) === -1,
  };
}

function parse(text: string): { version?: unknown; data?: unknown } | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

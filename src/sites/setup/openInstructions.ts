import { externalBrowser } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';

/** The service's page that tells how a collector is installed there. */
export function openInstructions(hardware: string, arch = ''): void {
  track('AGENT_SOFTWARE_INSTRUCTIONS', { arch });
  const service = inject('configService').getPivotUrlNoBase();
  externalBrowser.openUrl(`${service}/instructions/${hardware}/${arch}`);
}

import { inject } from '@/platform/injector';
import { track } from '@/platform/track';

/** The same rows stand on other screens, where nobody counts what is done with them. */
export function trackOnManage(event: string, more?: Record<string, unknown>): void {
  if (inject('router').globals.current.name === 'app.manage')
    track(event, { page: 'Devices', ...more });
}

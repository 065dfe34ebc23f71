import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { onUncaughtError } from './exceptionHandler';

const TRACE_SAMPLE_RATE = 0.01;

/**
 * Tells the deployment's reporting service how long a few page loads took. Uncaught errors are told by
 * test deployments alone.
 */
export function startErrorReporting(): void {
  const { ERROR_REPORTING_ENDPOINT: endpoint, ERROR_REPORTING_ENV: environment } = settings;
  const release = inject('configService').getVersion();
  const send = (event: object) => {
    fetch(endpoint, {
      method: 'POST',
      keepalive: true,
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ release, environment, ...event }),
    }).catch(() => {});
  };

  if (environment === 'testing') {
    onUncaughtError((exception, cause) =>
      send({ message: String(exception), cause, stack: portableStack(exception) }),
    );
  }
  if (Math.random() < TRACE_SAMPLE_RATE) {
    new PerformanceObserver((traces, observer) => {
      // It is named after the whole address, which may hold a key that opens a session.
      send({ trace: { ...traces.getEntries()[0]?.toJSON(), name: location.pathname } });
      observer.disconnect();
    }).observe({ type: 'navigation', buffered: true });
  }
}

/** Phones and desktops load the scripts from places of their own; the reports name the portal's. */
function portableStack(error: unknown): string | undefined {
  const { stack } = error instanceof Error ? error : {};
  return stack?.replace(/\w+:\/\/\S*\/(?=[^/\s]+\.js)/g, `${settings.WEB_PORTAL_URL}/webapp/js/`);
}

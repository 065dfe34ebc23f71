import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';

const TRACE_SAMPLE_RATE = 0.01;

/** Sends uncaught errors, and a few measured page loads, to the deployment's reporting service. */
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
    window.addEventListener('error', ({ message, error }) =>
      send({ message, stack: portableStack(error) }),
    );
  }
  if (Math.random() < TRACE_SAMPLE_RATE) {
    new PerformanceObserver((traces, observer) => {
      send({ trace: traces.getEntries()[0]?.toJSON() });
      observer.disconnect();
    }).observe({ type: 'navigation', buffered: true });
  }
}

/** Phones and desktops load the scripts from places of their own; the reports name the portal's. */
function portableStack(error: unknown): string | undefined {
  const { stack } = error instanceof Error ? error : {};
  return stack?.replace(/\S+\/(?=[^/\s]+\.js)/g, `${settings.WEB_PORTAL_URL}/webapp/js/`);
}

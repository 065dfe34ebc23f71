import { injectOptional } from '@/platform/injector';

declare module '@/platform/injector' {
  interface Services {
    agentIFrameService: ReturnType<typeof createAgentIFrameService>;
  }
}

/** What the page of a collector tells of it. */
interface CollectorStatus {
  mode?: string | false;
  package?: { full_platform?: string };
}

interface StatusMessage {
  event: 'tvxAgentStatus';
  status: CollectorStatus;
  location: unknown;
  random: unknown;
}

/**
 * The page that a collector shows on its own network can hold the application in a frame. It is asked for
 * the collector, and only that page is listened to.
 */
export function createAgentIFrameService() {
  const page = window.top;
  let origin: string | undefined;
  let tellIsOnAgent = () => {};

  const service = {
    data: {
      status: undefined as CollectorStatus | undefined,
      location: undefined as unknown,
      random: undefined as unknown,
    },
    /** Settles with the first word from a collector's page, elsewhere never. */
    isOnAgentPromise: new Promise<void>((resolve) => {
      tellIsOnAgent = resolve;
    }),
    inIframe: () => page !== window,
    getAgentStatus: () => service.data.status,
    getAgentGeoLocation: () => service.data.location,

    /** Nothing is told to a page that has not said who it is. */
    sendToAgent(message: object): void {
      if (origin) page?.postMessage(message, origin);
    },

    isOnAgent: (): boolean =>
      service.isInNewAgentActivation() || service.data.status?.mode === 'RESTRICTED',

    isInNewAgentActivation(): boolean {
      const { current, params } = injectOptional('router')?.globals ?? {};
      return (
        location.href.includes('/agent-activation?token=') ||
        [current?.name, params?.stateToGo].some((state) => String(state).startsWith('agent'))
      );
    },
  };

  if (service.inIframe()) {
    window.addEventListener('message', ({ data, source, origin: sender }: MessageEvent) => {
      if (source !== page || data?.event !== 'tvxAgentStatus') return;
      if (origin && origin !== sender) return;
      origin = sender;
      const { status, location, random } = data as StatusMessage;
      service.data = { status, location, random };
      tellIsOnAgent();
    });
    page?.postMessage({ event: 'tvxFetchAgentStatus', message: null }, '*');
  }
  return service;
}

import { followReach } from '@/api/reach';
import { inject } from '@/platform/injector';
import { type Renewable, runAfter, runEvery, sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import type { AgentRecord } from '@/requests/sites/agentRecord';
import { agentHandler, type StatusAnswer } from '@/requests/sites/siteHandler';
import { beforeAsking } from '../core/acceptedWrites';
import { siteLifetime } from './siteLifetime';
import type { SitesData } from './sitesData';
import { takeInSites } from './takeInSites';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The open site's status was asked for, or the device went on- or offline. */
    $getStatusEvent: [];
  }
}

const STATUS_EVERY = 30_000;
/** Polls of the status from one echo to the next. */
const ECHO_EVERY = 5;
const ECHO_RETRIES = 2;
const ECHO_PAUSE = 10_000;

/** Reads a site and how it is. Repeated questions end with `timers`. */
export function createSiteReads(data: SitesData, timers: Renewable) {
  let pollsSinceEcho = ECHO_EVERY;

  const read = async <Answer>(
    siteId: number | undefined,
    ask: (siteId: number, lifetime: AbortSignal) => Promise<Answer>,
  ): Promise<Answer> => {
    if (siteId === undefined) throw new Error('Agent undefined');
    const isOpen = siteId === data.current.id;
    const errors = inject('errorService');
    data.loading = true;
    try {
      const answer = await ask(siteId, (isOpen ? siteLifetime : sessionLifetime).signal);
      errors.clear();
      return answer;
    } catch (error) {
      errors.report(`Site ${siteId} could not be read`, error);
      throw error;
    } finally {
      data.loading = false;
    }
  };

  /** Between two attempts the collector gets time to come back. */
  const echo = async (siteId: number, text: string, retries: number): Promise<void> => {
    const lifetime = timers.signal;
    const asked = beforeAsking();
    const keep = (echo_failed: boolean) =>
      takeInSites([{ id: siteId, echo_failed }], { asked, isPartial: true });
    try {
      const { result } = await agentHandler.echoAgent(siteId, text, lifetime);
      if (result === text) keep(false);
    } catch (error) {
      if (lifetime.aborted) throw error;
      if (retries === 0) {
        keep(true);
        throw error;
      }
      await new Promise<void>((resolve) => runAfter(ECHO_PAUSE, resolve, lifetime));
      await echo(siteId, text, retries - 1);
    }
  };

  const service = {
    async getStatus(isPoll = false, siteId = data.current.id): Promise<StatusAnswer> {
      const site = data.agents[siteId ?? 0];
      if (site?.access_right?.mode === 'EXPIRED') throw new Error('Agent expired');
      const asked = beforeAsking();
      try {
        const answer = await read(siteId, agentHandler.getStatus);
        takeInSites([{ id: siteId as number, ...changesIn(answer) }], { asked, isPartial: true });
        if (isPoll && ++pollsSinceEcho > ECHO_EVERY && !site?.is_offline) {
          pollsSinceEcho = 1;
          service.getAgentEcho(siteId).catch(() => {});
        }
        return answer;
      } finally {
        if (siteId !== undefined && siteId === data.current.id) {
          rootScope.$broadcast('$getStatusEvent');
        }
      }
    },

    /** Sends the collector a word and listens whether it comes back. */
    async getAgentEcho(siteId = data.current.id): Promise<void> {
      if (siteId === undefined) throw new Error('Agent undefined');
      await echo(siteId, `echo ${Date.now()}`, ECHO_RETRIES);
    },

    /** Reads the whole record again. What it leaves open stays as it was. */
    async getAgentFromEngine(siteId = data.current.id): Promise<AgentRecord> {
      const asked = beforeAsking();
      const record = await read(siteId, agentHandler.getAgent);
      const told = Object.entries(record).filter(([, value]) => value !== null);
      // Without its id an odd answer would be one site more.
      const news = { ...Object.fromEntries(told), id: siteId as number };
      takeInSites([news], { asked });
      return record;
    },

    /** From now on the status is asked for again and again, and the collector for an echo at once. */
    startStatusPolling(): void {
      timers.end();
      pollsSinceEcho = ECHO_EVERY;
      const { signal } = timers;
      const ask = () => void service.getStatus(true).catch(() => {});
      runEvery(STATUS_EVERY, ask, signal);
      followReach(ask, signal);
    },
  };
  return service;
}

function changesIn({ status, last_change, last_seen_date, ...rest }: StatusAnswer) {
  if (!status) return rest;
  const value = status.toUpperCase();
  return {
    ...rest,
    status: {
      value,
      ...(last_change && { last_change }),
      ...(last_seen_date && { last_seen_date }),
    },
  };
}

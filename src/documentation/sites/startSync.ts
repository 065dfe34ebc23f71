import { changeAnswer, renewAnswers } from '@/api/sessionAnswers';
import { writeAll } from '@/api/writeAll';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import {
  documentationSystemAgentOrganizationSyncHandler,
  type SyncDirection,
} from '@/requests/integrations/documentationSyncHandlers';
import { translate } from '../documentation.texts';
import { siteLinks } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import type { LinkedSite } from './linkedSiteColumns';

/** Those that started are marked, the others are named. How it went follows from the service. */
export async function startSync(
  system: DocumentationSystem,
  sites: readonly LinkedSite[],
  direction: SyncDirection,
  onStarted: (count: number) => void,
): Promise<void> {
  let count = 0;
  const { done } = await writeAll(
    sites,
    async ({ id }) => {
      await documentationSystemAgentOrganizationSyncHandler.synchronize(system.id, id, direction);
      onStarted(++count);
    },
    {
      failed: 'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.SOMETHING_WRONG',
      nameOf: ({ name }) => name,
    },
  );
  // Most likely a colleague has ended the links.
  if (done.length === 0) return renewAnswers([siteLinks(system.id)]);
  inject('globalLoaderService').showSuccess(translate('DOCUMENTATION.SYNCS_STARTED', { count }));
  const started = new Set(done.map(({ id }) => id));
  const sync = { lastSyncStatus: 'STARTED', lastSyncTime: now() };
  // Asked again after a while, which also tells the others.
  changeAnswer(siteLinks(system.id), (links) =>
    links.map((link) => (started.has(link.siteId) ? { ...link, ...sync } : link)),
  );
}

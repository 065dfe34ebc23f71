import { refuseUnseen } from '@/api/changeRecord';
import { changeAnswer } from '@/api/sessionAnswers';
import { externalIntegrationAgentOrganizationHandler } from '@/requests/integrations/documentationOrganizationHandlers';
import { readSiteLink, siteLinks } from '../documentationQuestions';

interface Link {
  /** The organization that the person knows of. */
  former: string | undefined;
  organizationUid: string;
  locationUid: string | null;
}

/** Another organization ends the matches of all devices, so nobody replaces one that they have not seen. */
export async function linkSite(
  system: string,
  siteId: number,
  { former, organizationUid, locationUid }: Link,
): Promise<void> {
  const stored = await readSiteLink(system, siteId);
  // Who tries again may have linked it without hearing so.
  const isDone = stored?.organizationUid === organizationUid && stored.locationUid === locationUid;
  if (!isDone) refuseUnseen(`The link of site ${siteId}`, stored?.organizationUid, [former]);
  await externalIntegrationAgentOrganizationHandler.setAgentOrganization(
    system,
    siteId,
    organizationUid,
    locationUid ?? undefined,
  );
  const link = { siteId, organizationUid, locationUid, isAutomatic: false };
  changeAnswer(siteLinks(system), (links) => [
    ...links.filter((one) => one.siteId !== siteId),
    { ...link, lastSyncTime: null, lastSyncStatus: null },
  ]);
}

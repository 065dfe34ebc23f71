import '../documentation.texts';
import { goneAnyway } from '@/api/goneAnyway';
import { changeAnswer } from '@/api/sessionAnswers';
import { writeAll } from '@/api/writeAll';
import type { TellOutcome } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import { now } from '@/platform/dates';
import { liveChanged } from '@/platform/live';
import { documentationPages } from '@/requests/devices/deviceQuestions';
import {
  type DocumentationAsset,
  externalIntegrationDeviceAssetHandler,
} from '@/requests/integrations/documentationAssetHandlers';
import { assetBindings, matchedCount, siteLinks } from '../documentationQuestions';
import { organizationAssets } from './organizationAssets';
import type { MatchContext } from './useMatches';

/** What is under way for a site. It goes on when its screen is left. */
const underWay = new Map<number, { ended: number; total: number }>();
export const workOn = (siteId: number) => underWay.get(siteId) ?? null;

export const staleAfterMatching = ({ system, organizationUid, siteId }: MatchContext) => [
  assetBindings(system, organizationUid),
  matchedCount(system, siteId),
  // A colleague may have ended the link of the site.
  siteLinks(system),
  documentationPages,
];

/** What a device is matched with since an answer came. */
interface Change {
  device: Device;
  asset?: DocumentationAsset | undefined;
  /** The other system has just made it. */
  isNew?: boolean;
}

/** Shows changes at once, without asking for all matches again. */
function showChanges({ system, organizationUid }: MatchContext, changes: readonly Change[]): void {
  const changed = new Set(changes.map(({ device }) => device.id));
  changeAnswer(assetBindings(system, organizationUid), (bindings) => [
    ...bindings.filter(({ device_id }) => !changed.has(device_id)),
    ...changes.flatMap(({ device: { id: device_id, agent_id }, asset }) =>
      asset ? { uid: asset.uid, device_id, agent_id } : [],
    ),
  ]);
  const created = changes.flatMap(({ asset, isNew }) => (isNew && asset ? asset : []));
  if (created.length === 0) return;
  changeAnswer(organizationAssets(system, organizationUid), (assets) => [...assets, ...created]);
}

export async function matchDevice(
  context: MatchContext,
  device: Device,
  uid: string,
): Promise<void> {
  await device.linkToExternalAsset(context.system, context.organizationUid, uid);
  showChanges(context, [{ device, asset: device.linkedAsset }]);
}

async function createAsset(
  { system, organizationUid }: MatchContext,
  device: Device,
): Promise<Change> {
  const named = await device.linkToExternalAsset(system, organizationUid);
  const asset = device.linkedAsset;
  // It shows with the next ones: each change of a device draws the whole list anew.
  delete device.linkedAsset;
  return { device, asset, isNew: named !== undefined };
}

/** The other system keeps its record. */
async function removeMatch({ system }: MatchContext, device: Device): Promise<Change> {
  await goneAnyway(externalIntegrationDeviceAssetHandler.unlinkDeviceAsset(system, device));
  return { device };
}

type Words = Pick<Parameters<TellOutcome>[0], 'done' | 'refused'>;

/** A list of thousands that is drawn anew for each of them would hold up the others. */
const SHOWN_EVERY = 1000;

/** Changes the match of many devices. Those that were refused stay ticked, so one press tries them again. */
function forAll(
  change: (context: MatchContext, device: Device) => Promise<Change>,
  { done, refused }: Words,
) {
  return async (
    context: MatchContext,
    devices: readonly Device[],
    tell: TellOutcome,
  ): Promise<void> => {
    const { siteId } = context;
    const changes: Change[] = [];
    let shownAt = 0;
    const show = (ended: number) => {
      for (const { device, asset } of changes) {
        device.selected = false;
        if (asset) device.linkedAsset = asset;
        else delete device.linkedAsset;
      }
      showChanges(context, changes.splice(0));
      underWay.set(siteId, { ended, total: devices.length });
      shownAt = now();
      liveChanged();
    };
    show(0);
    await writeAll(devices, async (device) => changes.push(await change(context, device)), {
      failed: refused,
      nameOf: ({ enriched_name }) => enriched_name,
      renews: staleAfterMatching(context),
      onProgress: (ended) => {
        if (ended === devices.length || now() - shownAt > SHOWN_EVERY) show(ended);
      },
      tell: (outcome) => tell({ outcome, done, refused }),
    });
    underWay.delete(siteId);
    liveChanged();
  };
}

export const removeMatches = forAll(removeMatch, {
  done: 'DOCUMENTATION.MATCHES_REMOVED',
  refused: 'DOCUMENTATION.MATCHES_NOT_REMOVED',
});

export const createAssets = forAll(createAsset, {
  done: 'DOCUMENTATION.ASSETS_CREATED',
  refused: 'DOCUMENTATION.ASSETS_NOT_CREATED',
});

import '../documentation.texts';
import { goneAnyway } from '@/api/goneAnyway';
import { changeAnswer } from '@/api/sessionAnswers';
import { type ManyOptions, writeAll } from '@/api/writeAll';
import type { TellOutcome } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import { liveChanged } from '@/platform/live';
import { documentationPages } from '@/requests/devices/deviceQuestions';
import { externalIntegrationDeviceAssetHandler } from '@/requests/integrations/documentationAssetHandlers';
import { assetBindings, matchedCount } from '../documentationQuestions';
import { organizationAssets } from './organizationAssets';
import type { MatchContext } from './useMatches';

/** What is under way for a site. It goes on when its screen is left. */
const underWay = new Map<number, { ended: number; total: number }>();
export const workOn = (siteId: number) => underWay.get(siteId) ?? null;

export const staleAfterMatching = ({ system, organizationUid, siteId }: MatchContext) => [
  assetBindings(system, organizationUid),
  matchedCount(system, siteId),
  documentationPages,
];

/** Shows a match at once, without asking for all of them again. */
function matchChanged(
  { system, organizationUid }: MatchContext,
  { id: device_id, agent_id, linkedAsset }: Device,
): void {
  changeAnswer(assetBindings(system, organizationUid), (bindings) => {
    const others = bindings.filter((one) => one.device_id !== device_id);
    return linkedAsset ? [...others, { uid: linkedAsset.uid, device_id, agent_id }] : others;
  });
}

/** Without an asset the other system makes a new one. */
export async function matchDevice(
  context: MatchContext,
  device: Device,
  uid?: string,
): Promise<void> {
  const { system, organizationUid } = context;
  const named = await device.linkToExternalAsset(system, organizationUid, uid);
  if (named && !uid) {
    changeAnswer(organizationAssets(system, organizationUid), (assets) => [...assets, named]);
  }
  matchChanged(context, device);
}

/** The other system keeps its record. */
async function removeMatch(context: MatchContext, device: Device): Promise<void> {
  await goneAnyway(externalIntegrationDeviceAssetHandler.unlinkDeviceAsset(context.system, device));
  delete device.linkedAsset;
  matchChanged(context, device);
}

type Words = Pick<Parameters<TellOutcome>[0], 'done' | 'refused'>;

/** Those that were refused stay ticked, so one press tries them again. */
async function changeAll(
  context: MatchContext,
  devices: readonly Device[],
  change: (device: Device) => Promise<unknown>,
  { done, refused }: Words,
  tell: TellOutcome,
): Promise<void> {
  const { siteId } = context;
  const progress = (ended: number) => {
    underWay.set(siteId, { ended, total: devices.length });
    liveChanged();
  };
  const options: ManyOptions<Device> = {
    failed: refused,
    nameOf: ({ name }) => name,
    renews: staleAfterMatching(context),
    onProgress: progress,
    tell: (outcome) => tell({ outcome, done, refused }),
  };
  progress(0);
  await writeAll(
    devices,
    async (device) => {
      await change(device);
      device.selected = false;
    },
    options,
  );
  underWay.delete(siteId);
  liveChanged();
}

export const removeMatches = (
  context: MatchContext,
  devices: readonly Device[],
  tell: TellOutcome,
): Promise<void> =>
  changeAll(
    context,
    devices,
    (device) => removeMatch(context, device),
    { done: 'DOCUMENTATION.MATCHES_REMOVED', refused: 'DOCUMENTATION.MATCHES_NOT_REMOVED' },
    tell,
  );

export const createAssets = (
  context: MatchContext,
  devices: readonly Device[],
  tell: TellOutcome,
): Promise<void> =>
  changeAll(
    context,
    devices,
    (device) => matchDevice(context, device),
    { done: 'DOCUMENTATION.ASSETS_CREATED', refused: 'DOCUMENTATION.ASSETS_NOT_CREATED' },
    tell,
  );

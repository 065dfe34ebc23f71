import { refuseUnseen } from '@/api/changeRecord';
import { goneAnyway } from '@/api/goneAnyway';
import { alreadyAnswered, knownAnswer, replaceAnswer } from '@/api/sessionAnswers';
import { fewOf, type Outcome, writeAll } from '@/api/writeAll';
import type { TellOutcome } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import { documentationPages } from '@/requests/devices/deviceQuestions';
import {
  type DocumentationAsset,
  externalIntegrationDeviceAssetHandler,
  externalIntegrationOrganizationAssetBindingHandler,
} from '@/requests/integrations/documentationAssetHandlers';
import { translate } from '../documentation.texts';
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

/**
 * Shows changes at once. Thousands may follow each other, so nothing is read anew for them, and whoever comes
 * back meanwhile asks for no matches: the end of the work does.
 */
function showChanges({ system, organizationUid }: MatchContext, changes: readonly Change[]): void {
  const matches = assetBindings(system, organizationUid);
  const bindings = knownAnswer(matches);
  if (!bindings) return;
  const changed = new Set(changes.map(({ device }) => device.id));
  alreadyAnswered(matches, [
    ...bindings.filter(({ device_id }) => !changed.has(device_id)),
    ...changes.flatMap(({ device: { id: device_id, agent_id }, asset }) =>
      asset ? { uid: asset.uid, device_id, agent_id } : [],
    ),
  ]);
  const created = changes.flatMap(({ asset, isNew }) => (isNew && asset ? asset : []));
  if (created.length === 0) return;
  const assets = organizationAssets(system, organizationUid);
  replaceAnswer(assets, [...(knownAnswer(assets) ?? []), ...created]);
}

/** An asset belongs to one device only, and nobody replaces a match that they have not seen. */
export async function matchDevice(
  context: MatchContext,
  device: Device,
  uid: string,
): Promise<void> {
  const known = device.linkedAsset?.uid;
  const matches = await readMatches(context);
  const [holder] = [...matches].find(([id, taken]) => taken === uid && id !== device.id) ?? [];
  refuseUnseen(`The device of asset ${uid}`, holder, [undefined]);
  refuseUnseen(`The match of device ${device.id}`, matches.get(device.id), [known, uid]);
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

/** A list of thousands that is drawn anew for each of them would hold up the others. */
const SHOWN_EVERY = 1000;

/**
 * Changes the match of many devices. Those that were refused stay ticked, so one press tries them again.
 * Resolves with nothing once nobody is signed in any more.
 */
async function changeAll(
  context: MatchContext,
  devices: readonly Device[],
  change: (device: Device) => Promise<Change>,
  refused: TextKey,
): Promise<Outcome<Device> | undefined> {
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
  const told: Outcome<Device>[] = [];
  await writeAll(devices, async (device) => changes.push(await change(device)), {
    failed: refused,
    nameOf: ({ enriched_name }) => enriched_name,
    renews: staleAfterMatching(context),
    onProgress: (ended) => {
      if (ended === devices.length || now() - shownAt > SHOWN_EVERY) show(ended);
    },
    tell: (outcome) => told.push(outcome),
  });
  underWay.delete(siteId);
  liveChanged();
  return told[0];
}

/** The other system keeps its records. A match that a colleague has made since is not ended. */
export async function removeMatches(
  context: MatchContext,
  devices: readonly Device[],
  tell: TellOutcome,
): Promise<void> {
  const refused = 'DOCUMENTATION.MATCHES_NOT_REMOVED';
  // The devices get what is read.
  const seen = new Map(devices.map((device) => [device, device.linkedAsset?.uid]));
  const matches = readMatches(context);
  const remove = async (device: Device): Promise<Change> => {
    const uid = (await matches).get(device.id);
    if (uid) {
      refuseUnseen(`The match of device ${device.id}`, uid, [seen.get(device)]);
      const { unlinkDeviceAsset } = externalIntegrationDeviceAssetHandler;
      await goneAnyway(unlinkDeviceAsset(context.system, device));
    }
    return { device };
  };
  const outcome = await changeAll(context, devices, remove, refused);
  if (outcome) tell({ outcome, done: 'DOCUMENTATION.MATCHES_REMOVED', refused });
}

/** Which asset each device has by now. Screens show it, too. */
async function readMatches({ system, organizationUid }: MatchContext) {
  const { getBoundAssets } = externalIntegrationOrganizationAssetBindingHandler;
  const bindings = await getBoundAssets(system, organizationUid);
  alreadyAnswered(assetBindings(system, organizationUid), bindings);
  return new Map(bindings.map(({ device_id, uid }) => [device_id, uid]));
}

/**
 * The other system would take a second asset for the same device. So whatever a colleague has matched since
 * is left out, and a refusal, or an answer that never came, may mean that a device has its asset.
 */
export async function createAssets(
  context: MatchContext,
  devices: readonly Device[],
  tell: TellOutcome,
): Promise<void> {
  const refused = 'DOCUMENTATION.ASSETS_NOT_CREATED';
  const matches = readMatches(context);
  const matchedAlready = new Set<Device>();
  const create = async (device: Device): Promise<Change> => {
    const uid = (await matches).get(device.id);
    if (!uid) return createAsset(context, device);
    matchedAlready.add(device);
    return { device, asset: { uid } };
  };
  const outcome = await changeAll(context, devices, create, refused);
  if (!outcome) return;

  if (outcome.failed.length > 0) {
    const latest = await readMatches(context).catch(() => undefined);
    for (const { item } of outcome.failed) {
      if (!latest?.has(item.id)) continue;
      item.selected = false;
      matchedAlready.add(item);
    }
  }
  const done = outcome.done.filter((device) => !matchedAlready.has(device));
  const failed = outcome.failed.filter(({ item }) => !matchedAlready.has(item));
  tell({ outcome: { done, failed }, done: 'DOCUMENTATION.ASSETS_CREATED', refused });
  if (matchedAlready.size > 0) tellMatchedAlready([...matchedAlready]);
}

function tellMatchedAlready(devices: readonly Device[]): void {
  inject('messageBannerListService').pushMessage({
    bannerType: 'positive',
    title: translate('DOCUMENTATION.MATCHED_ALREADY', { count: devices.length }),
    message: fewOf(devices.map(({ enriched_name }) => enriched_name)),
    timeout: 12_000,
  });
}

/*
 * Joins the bindings of an organization, its assets and the devices of the open site, which arrive
 * independently of each other. An effect writes the result onto the devices as linkedAsset, and
 * does so again when one of the three changes. Whoever reads linkedAsset needs this hook to be
 * mounted for that.
 */
import { useEffect, useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { liveChanged, useLive } from '@/platform/live';
import type { AssetBinding, ListedAsset } from '@/requests/integrations/documentationAssetHandlers';
import { assetBindings } from '../documentationQuestions';
import { organizationAssets } from './organizationAssets';

export interface MatchContext {
  /** Of the documentation system. */
  system: string;
  organizationUid: string;
  /**
   * Not read by useMatches, which takes the devices of the open site; changeMatches keeps its
   * progress by it.
   */
  siteId: number;
}

/** The matches of an organization, put onto the devices of the open site with the names of the assets. */
export function useMatches({ system, organizationUid }: MatchContext) {
  const bindings = useAnswer(assetBindings(system, organizationUid));
  const assets = useAnswer(organizationAssets(system, organizationUid));
  const revision = useLive(() => inject('deviceService').data.revision);
  const known = useMemo(
    () => new Map(assets.answer?.map((asset) => [asset.uid, asset])),
    [assets.answer],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: devices may have come since
  useEffect(() => {
    // No answer is not the same as no matches: an empty list would take linkedAsset from every
    // device.
    if (!bindings.answer) return;
    const areNamed = assets.answer !== undefined;
    showMatches(bindings.answer, areNamed ? known : undefined);
  }, [bindings.answer, assets.answer, known, revision]);

  return { bindings, assets, known };
}

function showMatches(
  bindings: readonly AssetBinding[],
  assets: ReadonlyMap<string, ListedAsset> | undefined,
): void {
  const uids = new Map(bindings.map(({ device_id, uid }) => [device_id, uid]));
  for (const device of inject('deviceService').data.devices) {
    const uid = uids.get(device.id);
    const asset = assets?.get(uid ?? '');
    // Without a binding the old asset goes, and a known asset is put on whole. If the asset isn't
    // known, a device that already has this uid keeps its object, perhaps with a name: with
    // binding a, an asset a named PC stays, while with binding b it becomes the bare uid b.
    if (!uid) delete device.linkedAsset;
    else if (asset) device.linkedAsset = asset;
    else if (device.linkedAsset?.uid !== uid) {
      device.linkedAsset = { uid };
    }
  }
  // React doesn't notice changes inside the devices, so the readers have to be told.
  liveChanged();
}

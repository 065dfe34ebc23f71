import { useEffect } from 'react';
import type { Reply } from '@/api/useAnswer';
import { isLostAsset } from '@/domain/devices/facts/linkedAsset';
import { classNames } from '@/kit/htmlEnhancer';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { ListedAsset } from '@/requests/integrations/documentationAssetHandlers';
import { translate } from '../documentation.texts';
import type { DocumentationSystem } from '../documentationSystems';
import { AssetMatchPopup } from './AssetMatchPopup';
import type { MatchContext } from './useMatches';

interface AssetMatchCellProps {
  deviceId: number;
  system: DocumentationSystem;
  context: MatchContext;
  assets: Reply<ListedAsset[]>;
  known: ReadonlyMap<string, ListedAsset>;
}

/** The asset of a device, and the way to another one. */
export function AssetMatchCell({ deviceId, assets, known, ...props }: AssetMatchCellProps) {
  const { open } = usePopupManager();
  const { system, organizationUid } = props.context;
  const { deviceName, asset } = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    const { uid, name } = device?.linkedAsset ?? {};
    return { deviceName: device?.enriched_name, asset: uid ? { uid, name } : null };
  });
  // One that stands on no page was deleted, or can't be read: only its own answer tells.
  const isListed = asset !== null && known.has(asset.uid);
  const strayUid = asset && !asset.name && !isListed && assets.answer ? asset.uid : undefined;
  useEffect(() => {
    const device = inject('deviceService').getDevice(deviceId);
    if (strayUid) void device?.linkToExternalAsset(system, organizationUid, strayUid, true);
  }, [strayUid, deviceId, system, organizationUid]);
  const choose = () => open(AssetMatchPopup, { deviceId, ...props });
  if (!asset) {
    const text = translate('DOCUMENTATION.CHOOSE_ASSET', { asset: props.system.singleAsset });
    return (
      <button
        type="button"
        className="tvx-asset-match tvx-asset-match--none"
        aria-label={`${text}: ${deviceName}`}
        onClick={choose}
      >
        <span>{text}</span>
      </button>
    );
  }
  if (!asset.name && !isListed && !assets.hasFailed) return <Spinner width={15} />;
  // The match stays in sight, so that it can be removed.
  const isOdd = isLostAsset(asset);
  const name = asset.name ?? translate('DOCUMENTATION.UNKNOWN_NAME');
  return (
    <button
      type="button"
      title={name}
      className={classNames('tvx-asset-match', isOdd && 'tvx-asset-match--odd')}
      onClick={choose}
    >
      <SvgIcon iconName={isOdd ? 'warning' : 'tick'} size="small" />
      <span>{name}</span>
    </button>
  );
}

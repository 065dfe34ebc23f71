import type { Reply } from '@/api/useAnswer';
import { classNames } from '@/kit/htmlEnhancer';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { AssetBinding, ListedAsset } from '@/requests/integrations/documentationAssetHandlers';
import { translate } from '../documentation.texts';
import type { DocumentationSystem } from '../documentationSystems';
import { AssetMatchPopup } from './AssetMatchPopup';
import type { MatchContext } from './useMatches';

interface AssetMatchCellProps {
  deviceId: number;
  system: DocumentationSystem;
  context: MatchContext;
  bindings: readonly AssetBinding[];
  assets: Reply<ListedAsset[]>;
  known: ReadonlyMap<string, ListedAsset>;
}

/** The asset of a device, and the way to another one. */
export function AssetMatchCell({ deviceId, assets, known, ...props }: AssetMatchCellProps) {
  const { open } = usePopupManager();
  const asset = useLive(() => {
    const { uid, name } = inject('deviceService').getDevice(deviceId)?.linkedAsset ?? {};
    return uid ? { uid, name } : null;
  });
  const choose = () => open(AssetMatchPopup, { deviceId, ...props });
  if (!asset) {
    return (
      <button type="button" className="tvx-asset-match tvx-asset-match--none" onClick={choose}>
        <span>{translate('DOCUMENTATION.CHOOSE_ASSET', { asset: props.system.singleAsset })}</span>
      </button>
    );
  }
  if (!asset.name && !assets.hasFailed) return <Spinner width={15} />;
  // Deleted over there, or out of reach: the match stays in sight, so that it can be removed.
  const isOdd = assets.answer !== undefined && !known.has(asset.uid);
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

import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { translate as translateDevices } from '@/devices/devices.texts';
import { FormPopup } from '@/kit/form/FormPopup';
import { inject } from '@/platform/injector';
import type { ListedAsset } from '@/requests/integrations/documentationAssetHandlers';
import { translate } from '../documentation.texts';
import { assetBindings } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { RadioList } from '../RadioList';
import { matchDevice, staleAfterMatching } from './changeMatches';
import { organizationAssets } from './organizationAssets';
import type { MatchContext } from './useMatches';

interface AssetMatchPopupProps {
  deviceId: number;
  system: DocumentationSystem;
  context: MatchContext;
  show: boolean;
  onCloseClick(): void;
}

/** Chooses the asset of one device. An asset belongs to one device only. */
export function AssetMatchPopup({
  deviceId,
  system,
  context,
  show,
  onCloseClick,
}: AssetMatchPopupProps) {
  const { organizationUid } = context;
  const reply = useAnswer(organizationAssets(system.id, organizationUid));
  const { answer: bindings = [] } = useAnswer(assetBindings(system.id, organizationUid));
  const [device] = useState(() => inject('deviceService').getDevice(deviceId));
  const known = device?.linkedAsset?.uid;
  const [chosen, setChosen] = useState(known);
  const holders = new Map(
    bindings
      .filter(({ device_id }) => device_id !== deviceId)
      .map(({ uid, agent_id }) => [uid, agent_id]),
  );
  const title = translate('DOCUMENTATION.ASSET_OF', {
    asset: system.singleAsset,
    device: device?.enriched_name,
  });

  function detailOf({ uid, mac_address, primary_ip }: ListedAsset) {
    const holder = holders.get(uid);
    if (holder === undefined) return mac_address || primary_ip;
    const site = inject('agentService').getAgent(holder)?.display_name;
    return (
      <>
        {translate('EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.CONFIGURATION_POPUP.ALREADY_MAPPED')}{' '}
        {site ? (
          <>
            <b>{site}</b> {translateDevices('AGENT_LABEL').toLowerCase()}
          </>
        ) : (
          translate('DOCUMENTATION.ANOTHER_SITE')
        )}
      </>
    );
  }

  return (
    <FormPopup
      open={show}
      onClose={onCloseClick}
      title={title}
      submitText={translate('DOCUMENTATION.MATCH')}
      isReady={chosen !== undefined && chosen !== known && !holders.has(chosen)}
      onSubmit={async () => {
        if (device && chosen) await matchDevice(context, device, chosen);
      }}
      failed="DOCUMENTATION.NOT_MATCHED"
      renews={staleAfterMatching(context)}
    >
      <Loaded reply={reply}>
        {(assets) => (
          <RadioList
            group="available-assets"
            aria-label={title}
            things={assets}
            chosen={chosen}
            onChoose={setChosen}
            detailOf={detailOf}
            isTaken={({ uid }) => holders.has(uid)}
            empty={translate('DOCUMENTATION.NO_ASSET', { assets: system.assets })}
          />
        )}
      </Loaded>
    </FormPopup>
  );
}

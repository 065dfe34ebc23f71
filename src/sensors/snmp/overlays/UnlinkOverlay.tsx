/*
 * Offers a button that unlinks an overlay after a confirmation. The delete goes to the server
 * first, then overlayLinked marks the set as not linked and reports the lower count to the host,
 * and the list of sets and the sensor budget are renewed.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { deviceOverlayApi } from '@/requests/devices/deviceOverlays';
import { sensorBudget } from '../../budget/sensorBudget';
import type { SensorPlace } from '../../sensorPlace';
import { translate } from '../snmpSensors.texts';
import { type MibOverlay, mibOverlays } from './mibOverlays';
import { overlayLinked } from './overlayLinked';

interface UnlinkOverlayProps {
  place: SensorPlace;
  overlay: MibOverlay;
}

/** The button that ends the reading of a ready-made set. Asks first: its alerts fall silent. */
export function UnlinkOverlay({ place, overlay }: UnlinkOverlayProps) {
  const { agentId, deviceId } = place;
  const { id, display_name: name } = overlay;
  const { run, isBusy } = useWrite(
    async () => {
      await goneAnyway(deviceOverlayApi.deleteOverlay(agentId, deviceId, id));
      // Comes after the awaited delete, so a rejected one leaves the set marked as linked.
      // LinkedOverlays draws linked sets only, so this mark is what takes the card away.
      overlayLinked(place, id, false);
    },
    {
      failed: 'OVERLAYS.NOT_REMOVED',
      renews: [mibOverlays(deviceId), sensorBudget(agentId)],
    },
  );
  // Nothing is written unless the popup is answered with yes. The button shows as loading during
  // the write, not while the question is open.
  async function remove() {
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      iconClass: 'delete',
      title: translate('OVERLAYS.REMOVE_TITLE', { name }),
      subTitle: translate('OVERLAYS.REMOVE_HINT'),
      okText: translate('OVERLAYS.REMOVE'),
      okType: 'tvx-destructive',
    });
    if (isSure) await run();
  }
  return (
    <Button
      type="navigation"
      loading={isBusy}
      aria-label={translate('OVERLAYS.REMOVE_OF', { name })}
      onClick={() => void remove()}
    >
      <SvgIcon iconName="delete" />
    </Button>
  );
}

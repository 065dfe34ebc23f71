import { useAnswer } from '@/api/useAnswer';
import { useDevice } from '@/devices/detail/DeviceHost';
import { hasVersion } from '@/domain/core/presentation/openedSite';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { hasSensorsLeft } from '../../budget/sensorLimit';
import type { SensorPlace } from '../../sensorPlace';
import { ChooseOverlays } from '../overlays/ChooseOverlays';
import { mibOverlays, offeredOverlays } from '../overlays/mibOverlays';
import { translate } from '../snmpSensors.texts';
import { BrowseMibs } from './BrowseMibs';
import { supportedMibs } from './supportedMibs';

/** The first collector that takes sensors one by one. */
const OLDEST = '1.3.9';

/** The ways to watch more of a device, once it has told what it offers. */
export function AddSnmpSensors({ place }: { place: SensorPlace }) {
  const isRecent = useDevice((device) => {
    const site = device.getAgent();
    return site !== undefined && hasVersion(site, OLDEST);
  });
  const { answer: overlays = [] } = useAnswer(mibOverlays(place.deviceId));
  const { answer: offered } = useAnswer(supportedMibs(place.deviceId, ''));
  const sets = offeredOverlays(overlays).length;
  if (sets === 0 && offered?.data.length === 0) return null;

  function browse() {
    if (!isRecent) {
      void inject('tvxPopup').alert({
        type: 'negative',
        title: translate('DEVICE.DETAILS.VIGILS.SORRY'),
        subTitle: translate('DEVICE.DETAILS.VIGILS.ERROR.AGENT_NOT_COMPATIBLE'),
      });
    } else if (hasSensorsLeft(place.agentId)) openLayer(BrowseMibs, { place });
  }
  return (
    <TitledCard title={translate('ADD_SNMP.TITLE')}>
      <ul>
        {sets > 0 && (
          <CardRow
            name={translate('OVERLAYS.ADD')}
            hint={translate('OVERLAYS.AVAILABLE', { count: sets })}
          >
            <Button
              type="option"
              variant="positive"
              aria-label={translate('OVERLAYS.ADD')}
              onClick={() => hasSensorsLeft(place.agentId) && openLayer(ChooseOverlays, { place })}
            >
              <SvgIcon iconName="plus" />
            </Button>
          </CardRow>
        )}
        <CardRow name={translate('ADD_SNMP.SINGLE')} hint={translate('ADD_SNMP.SINGLE_HINT')}>
          <Button
            type="option"
            variant="positive"
            aria-label={translate('ADD_SNMP.SINGLE')}
            onClick={browse}
          >
            <SvgIcon iconName="plus" />
          </Button>
        </CardRow>
      </ul>
    </TitledCard>
  );
}

import { hasVersion } from '@/domain/core/presentation/openedSite';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { hasSensorsLeft } from '../../budget/sensorLimit';
import type { SensorPlace } from '../../sensorPlace';
import { translate } from '../snmpSensors.texts';
import { BrowseMibs } from './BrowseMibs';

/** The first collector that takes sensors one by one. */
const OLDEST = '1.3.9';

/** Shows single values to choose from, where the site can watch them. */
export function openBrowser(place: SensorPlace): void {
  const site = inject('agentService').getAgent(place.agentId);
  if (!site || !hasVersion(site, OLDEST)) {
    void inject('tvxPopup').alert({
      type: 'negative',
      title: translate('DEVICE.DETAILS.VIGILS.SORRY'),
      subTitle: translate('DEVICE.DETAILS.VIGILS.ERROR.AGENT_NOT_COMPATIBLE'),
    });
  } else if (hasSensorsLeft(place.agentId)) openLayer(BrowseMibs, { place });
}

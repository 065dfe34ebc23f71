import { TitledCard } from '@/kit/cards/TitledCard';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { OutletControls } from './OutletControls';
import { outletName } from './outletControl';
import { translate } from './outlets.texts';
import { poweringOutlets } from './poweringOutlets';

/** What gives the device its power, to turn off and on from here. */
export function DevicePower() {
  const { deviceId } = useDeviceHost();
  const outlets = useDevice((device) =>
    poweringOutlets(device).map(({ host, outlet }) => ({
      hostId: host.id,
      outletId: outlet.id,
      label: `${host.enriched_name}, ${outletName(outlet)}`,
      // What others hang on as well says nothing about this one.
      deviceId: outlet.devices?.length === 1 ? deviceId : undefined,
    })),
  );
  if (!outlets?.length) return null;
  return (
    <TitledCard title={translate('OUTLET.POWER')}>
      {outlets.map((outlet) => (
        <OutletControls key={`${outlet.hostId} ${outlet.outletId}`} {...outlet} />
      ))}
    </TitledCard>
  );
}

import { TitledCard } from '@/kit/cards/TitledCard';
import { DiscoverySwitch } from './DiscoverySwitch';
import { translate } from './discovery.texts';

/** Among the settings of the open site. */
export const DiscoveryCard = () => (
  <TitledCard title={translate('DEVICE.DEVICE_AUTO_DISCOVERY.TITLE')}>
    <DiscoverySwitch />
  </TitledCard>
);

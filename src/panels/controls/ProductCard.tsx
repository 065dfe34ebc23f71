import { useDevice } from '@/devices/detail/DeviceHost';
import { Fact } from '@/devices/detail/Fact';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate } from '../panels.texts';
import { FirmwareRow } from './FirmwareRow';
import { productFacts } from './productFacts';

/** What a device is, and its firmware. */
export function ProductCard() {
  const facts = useDevice(productFacts);
  if (!facts) return null;
  return (
    <TitledCard title={translate('DESCRIPTION')}>
      <dl>
        {facts.map(([name, value]) => (
          <Fact key={name} name={name}>
            {value}
          </Fact>
        ))}
      </dl>
      <ul>
        <FirmwareRow />
      </ul>
    </TitledCard>
  );
}

/*
 * Renders the pairs of productFacts as a card, with the firmware row in a list below.
 */
import { useDevice } from '@/devices/detail/DeviceHost';
import { Facts } from '@/devices/detail/Facts';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate } from '../panels.texts';
import { FirmwareRow } from './FirmwareRow';
import { productFacts } from './productFacts';

/** What a device is, and its firmware. */
export function ProductCard() {
  const facts = useDevice(productFacts);
  // Only a missing device hides the card: an empty list is truthy, so the firmware row would still
  // show.
  if (!facts) return null;
  return (
    <TitledCard title={translate('DESCRIPTION')}>
      <Facts facts={facts} />
      <ul>
        <FirmwareRow />
      </ul>
    </TitledCard>
  );
}

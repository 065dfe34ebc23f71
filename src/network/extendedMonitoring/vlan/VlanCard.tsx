/*
 * Offers the VLAN guide from a card with a title, a hint and one button; it keeps no state, and
 * each press opens the guide as a layer with an empty set of props.
 */
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { openLayer } from '@/kit/layers/openLayer';
import { translate } from '../extendedMonitoring.texts';
import { VlanGuide } from './VlanGuide';

export function VlanCard() {
  return (
    <TitledCard
      title={translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MENU_LABEL')}
      hint={translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.CARD_HINT')}
      actions={
        <Button type="option" onClick={() => openLayer(VlanGuide, {})}>
          {translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.SHOW')}
        </Button>
      }
    />
  );
}

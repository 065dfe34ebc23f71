/*
 * Shows one subnet as a row: its address, how it is scanned, and a button that opens
 * RoutedNetworkPopup. The record goes along to the popup, which makes it edit this subnet instead
 * of adding one.
 */
import type { RoutedSubnet } from '@/domain/sites/agentState';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { RoutedNetworkPopup } from './RoutedNetworkPopup';
import { translate } from './subnets.texts';

export function SubnetRow({ agentId, subnet }: { agentId: number; subnet: RoutedSubnet }) {
  // For a subnet saved here, `netmask` is what calculateMask made of `subnet_mask`, the same
  // number that the mask choices show after their slash.
  const { name, address, netmask, advanced_discovery } = subnet;
  return (
    <CardRow name={name} hint={`${address}/${netmask}`}>
      <span className="tvx-subnets__scan">
        <small>{translate('SCAN_WITH')}</small>
        <Badge>{translate('PING')}</Badge>
        {advanced_discovery && <Badge>{translate('TCP')}</Badge>}
      </span>
      <Button
        type="navigation"
        aria-label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.EDIT', { name })}
        onClick={() => openLayer(RoutedNetworkPopup, { agentId, subnet })}
      >
        <SvgIcon iconName="edit" />
      </Button>
    </CardRow>
  );
}

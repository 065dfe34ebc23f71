/*
 * Renders a card with a single row that opens the maker's portal in the external browser. Both the
 * title and the address come from the texts, so a new address belongs there and not in this
 * component.
 */
import { Card } from '@/kit/Card';
import { ActionRow } from '@/kit/rows/ActionRow';
import { externalBrowser } from '@/platform/externalBrowser';
import { translate } from './information.texts';

/** Leads to where the maker of the device lets people manage it. */
export function PortalLink() {
  return (
    <Card Component="section" px={5} py="md">
      <ActionRow
        icon="open-outside"
        variant="neutral"
        titleStyle="normal"
        ellipsis={false}
        title={translate('DEVICE.DETAILS.NETGEAR.DESCRIPTION')}
        onRowClick={() => externalBrowser.openUrl(translate('DEVICE.DETAILS.NETGEAR.PORTAL_LINK'))}
      />
    </Card>
  );
}

/*
 * Renders the card of a merged device: a banner, its interfaces and a link to split it. No props
 * are passed down; the section and the link take the device and its host from DeviceHost.
 */
import { Box } from '@/kit/Box';
import { Card } from '@/kit/Card';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import { useDeviceHost } from '../detail/DeviceHost';
import { runAction } from '../detail/possibleActions';
import { MergedDevicesSection } from './MergedDevicesSection';
import { translate } from './merged.texts';

/** Says that a device stands for several interfaces, and offers to take it apart. */
export function MergedDevice() {
  return (
    <Card Component="section" flexDirection="column" p={5}>
      <MergedDeviceBanner />
      <MergedDevicesSection />
      <UnMergeDeviceActionRow />
    </Card>
  );
}

/**
 * Reads nothing of the device, so it stays in sight even when the section below has no interfaces
 * to show.
 */
function MergedDeviceBanner() {
  return (
    <Box center="vertically" gap="xs" width="100%" data-testid="mergedDeviceBanner">
      <SvgIcon iconName="merge" size="tiny" color="dark-gray" />
      <Label color="dark-gray" ellipsis>
        {translate('MERGE_DEVICES.BANNER')}
      </Label>
    </Box>
  );
}

/**
 * Starts the split by the id of its action, which must match the one in merged.parts.ts. The
 * popup's code is thus loaded on the first click and not along with this card.
 */
function UnMergeDeviceActionRow() {
  const host = useDeviceHost();
  return (
    <Box center="vertically" gap="xxs" mt="sm" data-testid="unMergeDeviceActionRow">
      <SvgIcon iconName="unmerge" size="extra-small" color="light-blue" />
      <Label
        isLink
        ellipsis
        color="light-blue"
        data-testid="unMergeDeviceActionRowButton"
        onClick={() => void runAction('un-merge', host)}
      >
        {translate('MERGE_DEVICES.UN_GROUP.TITLE')}
      </Label>
    </Box>
  );
}

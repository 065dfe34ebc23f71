/*
 * Shows a row for each interface of the merged device, with its hardware address, status and IPv4
 * addresses, and a badge on the preferred one. The values come ready from readInterfaces, so
 * nothing is filtered or defaulted here.
 */
import { deviceStatus } from '@/components/deviceStatus';
import { isStateUnknown } from '@/domain/core/isStateUnknown';
import { Badge } from '@/kit/Badge';
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';
import { EntityRow } from '@/kit/rows/EntityRow';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './merged.texts';
import { readInterfaces } from './mergedInterfaces';

/** The interfaces that a device was merged from. */
export function MergedDevicesSection() {
  const interfaces = useDevice(readInterfaces);
  // Taken from the device's agent and not from an interface, so it holds for all rows alike.
  const isPast = useDevice((device) => isStateUnknown(device.getAgent()));
  // Covers a missing device and one without interfaces, as just after a merge. The heading goes
  // too, while the banner and the split link around it remain.
  if (!interfaces?.length) return null;
  return (
    <>
      <Label fontStyle="italic" color="medium-gray" mt="md" mb="xs">
        {translate('MERGE_DEVICES.GROUPED')}
      </Label>
      <Box flexDirection="column" width="100%" data-testid="mergedDeviceSection">
        {interfaces.map(({ id, mac, isOnline, isPreferred, addresses }) => (
          <EntityRow
            key={id}
            id={id}
            title={mac}
            subTitle={isPreferred && <Badge>{translate('MERGE_DEVICES.PREFERRED')}</Badge>}
            status={deviceStatus({ isOnline }, { isPast })}
            px="none"
          >
            <Box flexDirection="column" alignItems="flex-end">
              {addresses.map(({ first_2, last_2 }) => (
                <Label key={`${first_2}.${last_2}`} color="dark-gray">
                  {` ${first_2}.`}
                  <b>{last_2}</b>
                </Label>
              ))}
            </Box>
          </EntityRow>
        ))}
      </Box>
    </>
  );
}

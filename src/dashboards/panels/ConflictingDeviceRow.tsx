/*
 * Draws one claimant of a contested address as a card row, whether or not the site knows the
 * device. A known device shows its name, vendor and status and has a button to its details; an
 * unknown one is shown by its MAC address alone.
 */
import { useRouter } from '@uirouter/react';
import { CallToActionButton } from '@/components/variables/CallToActionButton';
import { translate } from '@/components/variables/variables.texts';
import { listedStatus, useDeviceIcon } from '@/inventory/devices/deviceFacts';
import { CardRow } from '@/kit/cards/CardRow';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { StatusBadge } from '@/kit/status/StatusBadge';
import { useLive } from '@/platform/live';
import type { ConflictingDevice } from '@/requests/sites/dhcpRequests';

interface ConflictingDeviceRowProps {
  siteId: number;
  /**
   * Stands in as the name when there is no device; otherwise it moves to the hint, before the
   * vendor. An empty vendor is filtered out there, so no separator is left over.
   */
  mac: string;
  /** Absent when the site doesn't know it. */
  device: ConflictingDevice | undefined;
}

export function ConflictingDeviceRow({ siteId, mac, device }: ConflictingDeviceRowProps) {
  const { stateService } = useRouter();
  const icon = useDeviceIcon({ type: device?.type });
  // The hook runs on every render, as React requires, so the missing device is dealt with inside
  // the callback. The badge that takes the status is drawn only with a device.
  const status = useLive(() => device && listedStatus(device));
  return (
    <CardRow
      mark={<SquareSvgIcon iconName={icon} color="dark-blue" />}
      name={device?.name ?? mac}
      hint={device && [mac, device.vendor].filter(Boolean).join(' | ')}
    >
      {device && (
        <>
          <StatusBadge status={status} lastStatusChange={device.last_status_change} />
          <CallToActionButton
            iconName="arrow-right"
            label={translate('CALL_TO_ACTION_BUTTONS.DETAILS')}
            onClick={() =>
              void stateService.go('app.agent.detail', { agentId: siteId, device_id: device.id })
            }
          />
        </>
      )}
    </CardRow>
  );
}

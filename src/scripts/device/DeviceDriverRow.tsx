/*
 * Draws the card of one script on a device, with its state, settings, readings and, unless
 * isCollaborated is set, a button to take it away. The association from the caller gives the
 * status, and useScript turns it into the script whose name and id the rest uses. A stopped script
 * gets a banner above its readings. Removal runs through confirmRemoval, removeScript and
 * tellScriptCount, in that order.
 */
import { useWrite } from '@/api/useWrite';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import { SvgIcon } from '@/kit/SvgIcon';
import type { ScriptReadings } from '@/requests/scripts/scriptRecords';
import type { DriverAssociation } from '../associations/driverAssociation';
import { confirmRemoval, removeScript } from '../associations/removeScript';
import { translate } from '../scripts.texts';
import { DisabledDriverBanner } from './DisabledDriverBanner';
import { DriverDetails } from './DriverDetails';
import { DriverVariablesView } from './readings/DriverVariablesView';
import { tellScriptCount } from './tellScriptCount';
import { useScript } from './useScript';
import './DeviceDriverRow.css';

interface DeviceDriverRowProps {
  siteId: number;
  isCollaborated: boolean;
  association: DriverAssociation;
  /** Of all scripts on the device; nothing until they are known. */
  readings: readonly ScriptReadings[] | undefined;
}

/**
 * A status without an entry is shown as it is, with the negative badge, since only ENABLED counts
 * as success.
 */
const STATES: Record<string, string> = { ENABLED: 'RUNNING', DISABLED: 'STOPPED' };

/** A script on this device: whether it runs, how, and what it has read. */
export function DeviceDriverRow(props: DeviceDriverRowProps) {
  // While readings is undefined no variables are drawn; once the list is there, the view is drawn
  // even if this script is not in it, with driverData undefined.
  const { siteId, isCollaborated, association, readings } = props;
  const host = useDeviceHost();
  const deviceName = useDevice((device) => device.enriched_name);
  const { status } = association;
  const driver = useScript(association);
  const removing = useWrite(removeScript, { failed: 'SCRIPTS.NOT_REMOVED' });
  return (
    <TitledCard
      data-script={association.id}
      className="tvx-device-script"
      mark={<HeaderIcon iconName="braces" />}
      title={
        <>
          <span data-testid="driverName">{driver.name}</span>{' '}
          <Badge
            data-testid="driver-status"
            variant={status === 'ENABLED' ? 'success' : 'negative'}
          >
            {STATES[status] ?? status}
          </Badge>
        </>
      }
      hint={driver.description && <span data-testid="driverDescription">{driver.description}</span>}
      actions={
        <>
          <DriverDetails
            driver={driver}
            association={association}
            isCollaborated={isCollaborated}
          />
          {!isCollaborated && (
            <Button
              type="navigation"
              data-testid="open-remove-association-popup"
              aria-label={translate('SCRIPTS.TAKE_AWAY', { name: driver.name })}
              loading={removing.isBusy}
              onClick={async () => {
                // A falsy answer from the popup ends the click before removing.run, so nothing is
                // sent and the button does not turn busy.
                if (!(await confirmRemoval(driver.name, deviceName))) return;
                // tellScriptCount follows only a truthy answer from run, so the count is told
                // after the removal, not before it.
                if (await removing.run(association)) tellScriptCount(host);
              }}
            >
              <SvgIcon iconName="delete" />
            </Button>
          )}
        </>
      }
    >
      {status === 'DISABLED' && (
        <DisabledDriverBanner
          siteId={siteId}
          driver={driver}
          association={association}
          isCollaborated={isCollaborated}
        />
      )}
      {readings && (
        <DriverVariablesView
          hasStopped={status === 'DISABLED'}
          driverData={readings.find(({ driver_info }) => driver_info.driver_id === driver.id)}
        />
      )}
    </TitledCard>
  );
}

import { useWrite } from '@/api/useWrite';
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
import { useScript } from './useScript';
import './DeviceDriverRow.css';

interface DeviceDriverRowProps {
  siteId: number;
  isCollaborated: boolean;
  association: DriverAssociation;
  driverData: ScriptReadings | undefined;
}

const STATES: Record<string, string> = { ENABLED: 'RUNNING', DISABLED: 'STOPPED' };

/** A script on this device: whether it runs, how, and what it has read. */
export function DeviceDriverRow(props: DeviceDriverRowProps) {
  const { siteId, isCollaborated, association, driverData } = props;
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
                if (await confirmRemoval()) await removing.run(association);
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
      <DriverVariablesView driverData={driverData} />
    </TitledCard>
  );
}

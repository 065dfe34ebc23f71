/*
 * Shows a button whose form depends on how many associations the store holds for one script. With
 * none, it opens the dialog that puts the script on devices; with some, it opens the associated
 * devices in a side panel. The button requests nothing itself: it reads the count through the
 * selector, so whatever loads or changes associations in the store also updates it.
 */
import { useSelector } from 'react-redux';
import { useSidePanelManager } from '@/components/sidePanel/sidePanelManager';
import type { RootState } from '@/domain/core/store';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { LIBRARY, SCRIPT_STATE } from '../openScript';
import { translate } from '../scripts.texts';
import { AssociateDevicesModal } from './AssociateDevicesModal';
import { AssociatedDevicesSidePanel } from './AssociatedDevicesSidePanel';
import { customDriverAssociationsSelectors } from './associationsSelectors';

const PANEL = 'ASSOCIATED_SCRIPTS';

interface DriverAssociationsButtonProps {
  driver: CustomDriver;
  /** Nobody has told yet whether it runs on any. */
  isUnknown?: boolean;
}

/** On how many devices a script runs, and the way to them; without any, the way to add it to some. */
export function DriverAssociationsButton({
  driver,
  isUnknown = false,
}: DriverAssociationsButtonProps) {
  const panel = useSidePanelManager();
  // Just the length leaves the selector, so a store change that keeps the count as it was, such as
  // a new status, does not redraw the button through this subscription.
  const count = useSelector(
    (state: RootState) =>
      customDriverAssociationsSelectors.selectAssociationsByDriverId(state, driver.id).length,
  );
  // Zero also stands for "not loaded yet", which is why isUnknown shows the button as loading
  // here; once one association is held, isUnknown no longer matters.
  if (count === 0) {
    const label = translate('SCRIPTED_INTEGRATIONS.ASSOCIATIONS.ASSOCIATE_TO');
    return (
      <Button
        data-testid="associate-devices"
        type="option"
        variant="positive"
        aria-label={`${label}, ${driver.name}`}
        loading={isUnknown}
        leftIcon={<SvgIcon iconName="plus" size={2} />}
        onClick={() => openLayer(AssociateDevicesModal, { driver })}
      >
        {label}
      </Button>
    );
  }
  const label = translate('SCRIPTED_INTEGRATIONS.ASSOCIATIONS.ASSOCIATED_TO_DEVICES', {
    number: count,
  });
  return (
    <Button
      data-testid="associated-devices"
      type="navigation"
      variant="positive"
      aria-label={`${label}, ${driver.name}`}
      onClick={() =>
        panel.open({
          panelId: PANEL,
          record: driver.id,
          content: (
            <AssociatedDevicesSidePanel driver={driver} onClose={() => panel.close(PANEL)} />
          ),
          options: { forceExpand: true, stateNames: [LIBRARY.to, SCRIPT_STATE] },
        })
      }
    >
      {label}
    </Button>
  );
}

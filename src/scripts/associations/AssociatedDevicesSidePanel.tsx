/*
 * Lists the devices that a script runs on, out of two sources: the associations come from the
 * store, and the details of the devices from a request by their ids. The two are matched by device
 * id when the rows are drawn. The panel closes itself when no association is left, or when the
 * details could not be had at all.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { failureText } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { tellRefusal } from '@/api/write';
import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import type { RootState } from '@/domain/core/store';
import { openLayer } from '@/kit/layers/openLayer';
import { ActionRow } from '@/kit/rows/ActionRow';
import { useLive } from '@/platform/live';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { scriptsUnderTest } from '../editor/scriptsUnderTest';
import { devicesWithScript } from '../foundDevices';
import { translate } from '../scripts.texts';
import { AssociateDevicesModal } from './AssociateDevicesModal';
import { AssociatedDeviceRow } from './AssociatedDeviceRow';
import { customDriverAssociationsSelectors } from './associationsSelectors';

interface AssociatedDevicesSidePanelProps {
  driver: CustomDriver;
  onClose: () => void;
}

/** The devices that a script runs on. It closes with the last of them. */
export function AssociatedDevicesSidePanel({ driver, onClose }: AssociatedDevicesSidePanelProps) {
  const associations = useSelector((state: RootState) =>
    customDriverAssociationsSelectors.selectAssociationsByDriverId(state, driver.id),
  );
  const ids = associations.map(({ device_id }) => device_id);
  // Without ids there is nothing to ask. The ids change with each device added or taken away, and
  // keeping the former answer saves the panel from going back to loading each time.
  const reply = useAnswer(ids.length > 0 ? devicesWithScript(ids) : undefined, {
    keepsFormer: true,
  });
  const isUnderTest = useLive(() => scriptsUnderTest.has(driver.id));
  // Calls the latest `onClose` without being a dependency of the effects. As a dependency, a new
  // function from the parent would run them again and tell the same failure twice.
  const close = useEffectEvent(onClose);

  // A failure counts just when there are no details to show. With a former answer the panel stays
  // open.
  const isUnknown = reply.hasFailed && !reply.answer;
  useEffect(() => {
    if (!isUnknown) return;
    tellRefusal(translate('SCRIPTS.DEVICES_MISSING'), failureText(reply.error));
    close();
  }, [isUnknown, reply.error]);

  const hasNone = ids.length === 0;
  // Runs on the first drawing too, so a panel opened for a script without devices closes at once.
  useEffect(() => {
    if (hasNone) close();
  }, [hasNone]);

  return (
    <SidePanelFrame
      title={translate('SCRIPTED_INTEGRATIONS.ASSOCIATIONS.SIDE_PANEL_TITLE', {
        name: driver.name,
      })}
      width={512}
      onClose={onClose}
      isLoading={!reply.answer || isUnderTest}
    >
      <ActionRow
        mb="sm"
        title={translate('SCRIPTED_INTEGRATIONS.ASSOCIATIONS.ASSOCIATE_TO')}
        onClick={() => openLayer(AssociateDevicesModal, { driver })}
      />
      <ul>
        {associations.map((association) => {
          // Undefined for a device added a moment ago, whose details are still on their way. Its
          // row is left out until they come.
          const device = reply.answer?.find(({ id }) => id === association.device_id);
          return (
            device && (
              <AssociatedDeviceRow
                key={association.id}
                driverName={driver.name}
                association={association}
                device={device}
                closeSidePanel={onClose}
              />
            )
          );
        })}
      </ul>
    </SidePanelFrame>
  );
}

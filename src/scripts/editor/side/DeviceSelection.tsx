/*
 * Shows the device chosen for tests on a button that opens the dialog for choosing another. The
 * choice is kept in the shared editor state, where the function rows read it as well.
 */
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../../scripts.texts';
import { useDriverEditor } from '../editorContext';
import { DeviceSelectionModal } from './DeviceSelectionModal';

/** The device that the functions are tried on. */
export function DeviceSelection() {
  const { testing } = useDriverEditor();
  const { device, setDevice } = testing;

  async function choose(): Promise<void> {
    // Two kinds of "nothing" come back here. Dismissing the dialog gives undefined and leaves the
    // device as it was, while { device: undefined } passes the check and clears it. That is why
    // the device comes wrapped in an object.
    const choice = await openLayer(DeviceSelectionModal, {}).closed;
    if (choice) setDevice(choice.device);
  }

  return (
    <section className="tvx-card" data-testid="device-selection">
      <h3>{translate('CUSTOM_DRIVERS.TEST_ON_DEVICE')}</h3>
      <Button
        width="grow"
        data-testid="select-device"
        leftIcon={device && <SvgIcon iconName={device.icon} size={2} />}
        rightIcon={<SvgIcon iconName="arrow-down" size={1} />}
        onClick={choose}
      >
        <span data-testid="selected-device" className="tvx-text-ellipsis">
          {device?.name ?? translate('CUSTOM_DRIVERS.SELECT_DEVICE')}
        </span>
      </Button>
    </section>
  );
}

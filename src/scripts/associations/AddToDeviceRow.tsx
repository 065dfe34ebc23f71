/*
 * Draws one device with a button that adds the script to it, or takes it away if it is there
 * already. The store decides which: the association of this device with this script is looked up
 * on each change. A click asks the user first and writes after that, and the parent hears of the
 * start and the end, so that it can hold back the other rows.
 */
import { useSelector } from 'react-redux';
import { useWrite } from '@/api/useWrite';
import type { RootState } from '@/domain/core/store';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { EntityRow } from '@/kit/rows/EntityRow';
import { SvgIcon } from '@/kit/SvgIcon';
import { useLifetime } from '@/platform/lifetime';
import type { DriverParameter, NewDriver } from '@/requests/scripts/scriptRecords';
import { devicesForScripts, type FoundDevice, nameWithSite } from '../foundDevices';
import { IpAddresses } from '../IpAddresses';
import { devicesOfScript, scripts } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { addScript, askWhatItNeeds, type Setup } from './addScript';
import { customDriverAssociationsSelectors } from './associationsSelectors';
import { confirmRemoval, removeScript } from './removeScript';
import './AddToDeviceRow.css';

interface AddToDeviceRowProps {
  device: FoundDevice;
  driver: NewDriver & { id: number };
  parameters: readonly DriverParameter[];
  isBlocked: boolean;
  /**
   * Called with true before the user is asked anything, and with false when the write is over or
   * the user has declined.
   */
  onChanging: (isChanging: boolean) => void;
}

/** A device that the script is added to, or taken from. What was refused stands here until the next try. */
export function AddToDeviceRow(props: AddToDeviceRowProps) {
  const { device, driver, parameters, isBlocked, onChanging } = props;
  // Undefined while the device does not have the script. Otherwise it is also what `removeScript`
  // needs to take it away.
  const association = useSelector((state: RootState) =>
    customDriverAssociationsSelectors
      .selectAssociationsByDeviceId(state, device.id)
      .find(({ customDriverId }) => customDriverId === driver.id),
  );
  const screen = useLifetime();
  const adding = useWrite((setup: Setup) => addScript(driver.id, device, setup, screen), {
    failed: 'SCRIPTS.NOT_ADDED',
    showsRefusal: true,
    // The device may have accepted a password, or got the script from a colleague.
    renews: [devicesForScripts, scripts, devicesOfScript(driver.id)],
  });
  const removing = useWrite(removeScript, { failed: 'SCRIPTS.NOT_REMOVED', showsRefusal: true });
  // Shows the refusal of the action now on offer. After a refused removal the association is still
  // there, and after a refused adding there is still none, so the right one is picked in both
  // cases.
  const refusal = association ? removing.refusal : adding.refusal;

  async function toggle(): Promise<void> {
    onChanging(true);
    // This is the association as it was when the button was drawn. If the store changes while a
    // dialog is open, the click still ends as it began.
    if (association) {
      if (await confirmRemoval(driver.name, nameWithSite(device))) await removing.run(association);
    } else {
      // Without a setup nothing is written, and the row goes back to rest.
      const setup = await askWhatItNeeds(driver, device, parameters);
      if (setup) await adding.run(setup);
    }
    // Declining leads here too. Returning early above would leave the other rows blocked.
    onChanging(false);
  }

  return (
    <EntityRow
      id={device.id}
      title={device.name}
      subTitle={
        <div className="tvx-add-to-device__texts">
          <span>{device.agent_name}</span>
          {refusal && <span role="alert">{`${refusal.what}. ${refusal.reason}`}</span>}
        </div>
      }
      icon={device.icon}
      rightBlockTitle={device.vendor}
      rightBlockSubTitle={device.address && <IpAddresses ipAddress={device.address} />}
      className="tvx-found-device"
    >
      {association && <Badge variant="success">{translate('SCRIPTS.ADDED')}</Badge>}
      <Button
        data-testid="associate-button"
        type="option"
        variant={association ? 'neutral' : 'positive'}
        aria-label={translate(association ? 'SCRIPTS.TAKE_FROM' : 'SCRIPTS.ADD_TO', {
          name: device.name,
        })}
        disabled={isBlocked}
        loading={adding.isBusy || removing.isBusy}
        leftIcon={!association && <SvgIcon iconName="plus" size={2} />}
        onClick={() => void toggle()}
      >
        {translate(association ? 'REMOVE' : 'SCRIPTS.ADD_HERE')}
      </Button>
    </EntityRow>
  );
}

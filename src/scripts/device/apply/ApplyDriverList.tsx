/*
 * Lists the scripts of the library with a button on each row that adds it to one device or takes
 * it away. The library answer gives the rows, the associations in the store tell which of them are
 * in use, and the filters kept here narrow them. A press goes to `useApplyDriver`, which reports
 * back only after a script was added; the list then closes its window and leads to the device's
 * scripts.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { Placeholder } from '@/kit/Placeholder';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { customDriverAssociationsSelectors } from '../../associations/associationsSelectors';
import { DriverRow } from '../../library/DriverRow';
import { scripts } from '../../scriptQuestions';
import { translate } from '../../scripts.texts';
import type { ScriptPlace } from '../tellScriptCount';
import { DriverFilters } from './DriverFilters';
import { allDrivers, filterDrivers } from './filterDrivers';
import { useApplyDriver } from './useApplyDriver';

interface ApplyDriverListProps {
  /**
   * The device whose scripts are changed; the associations of other devices only serve the count
   * and the filter.
   */
  place: ScriptPlace;
  /** Shows the device's scripts once one was added. */
  goToDriverTab?: (() => void) | undefined;
  closeModal: () => void;
}

export function ApplyDriverList({ place, goToDriverTab, closeModal }: ApplyDriverListProps) {
  const reply = useAnswer(scripts());
  // Starts with nothing narrowed. The filters live as long as this list, so a window opened anew
  // begins with all scripts.
  const [wanted, want] = useState(allDrivers);
  const associations = useSelector(customDriverAssociationsSelectors.selectAll);
  // Runs after adding, not after a removal, so several scripts can be taken away without opening
  // the window again.
  const { changingId, toggle } = useApplyDriver(place, () => {
    closeModal();
    goToDriverTab?.();
  });
  // Looks through the associations of all devices in the store, not just this one.
  const devicesOf = ({ id }: CustomDriver) =>
    associations.filter(({ customDriverId }) => customDriverId === id);
  return (
    <Loaded reply={reply}>
      {(drivers) => {
        // An empty library gets its own hint and no filters. A library in which the filters find
        // nothing keeps them on the screen, so that they can be loosened.
        if (drivers.length === 0) {
          return (
            <Placeholder
              iconName="braces"
              title={translate('SCRIPTS.NONE_YET')}
              hint={translate('SCRIPTS.NONE_YET_HINT')}
            />
          );
        }
        // The filter for scripts in use asks for an association with some device, so a script that
        // runs only elsewhere passes it.
        const found = filterDrivers(drivers, wanted, (driver) => devicesOf(driver).length > 0);
        return (
          <>
            <DriverFilters wanted={wanted} onChange={want} />
            {found.map((driver) => {
              // If a script runs on three devices and one of them is this one, the row shows the
              // amount 3, and `association` is the one that a press removes.
              const own = devicesOf(driver);
              const association = own.find(({ device_id }) => device_id === place.deviceId);
              return (
                <DriverRow
                  key={driver.id}
                  title={driver.name}
                  driverId={driver.id}
                  selectedDriver={changingId}
                  description={driver.description}
                  codeIsValid={driver.code_is_valid}
                  credentialsRequired={driver.credentials_required}
                  hasAssociation={association !== undefined}
                  isLoading={changingId !== undefined}
                  associatedDevicesAmount={own.length}
                  onButtonClick={() => void toggle(driver, association)}
                />
              );
            })}
            {found.length === 0 && (
              <NoResultPlaceholder
                show
                searchText={wanted.text || translate('SCRIPTS.THESE_FILTERS')}
              />
            )}
          </>
        );
      }}
    </Loaded>
  );
}

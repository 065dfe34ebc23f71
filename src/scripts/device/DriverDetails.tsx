/*
 * Shows how a script runs on a device: its sample period, the number of its parameters and the
 * variables it uses. The period and the parameter count can be links that open a popup; what is
 * saved there goes through the association thunks, which write to the service and then to the
 * store. The figures come from the association passed in, not from a state of their own, so they
 * change once the caller hands down the updated one.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useState } from 'react';
import { store } from '@/domain/core/store';
import { Label } from '@/kit/Label';
import { openLayer } from '@/kit/layers/openLayer';
import { Spinner } from '@/kit/Spinner';
import { driverAssociationsApi } from '@/requests/scripts/associationRequests';
import type { CustomDriver, DriverParameter } from '@/requests/scripts/scriptRecords';
import { customDriverAssociationsSelectors } from '../associations/associationsSelectors';
import type { DriverAssociation } from '../associations/driverAssociation';
import { driverAssociationsActions } from '../associations/driverAssociationsActions';
import { ChooseTimePopup } from '../editor/side/ChooseTimePopup';
import { translate } from '../scripts.texts';
import { askForSetup } from '../setup/askForSetup';
import { periodText } from '../templates/templateFacts';
import { deviceReadings } from './readings/deviceReadings';
import { scriptsOnDevice } from './scriptsOnDevice';

interface DriverDetailsProps {
  driver: Partial<CustomDriver>;
  association: DriverAssociation;
  isCollaborated: boolean;
}

/**
 * In seconds, from 300 (five minutes) to 86,400 (a day), in the order the popup offers them.
 */
const PERIODS = [300, 600, 900, 1800, 3600, 7200, 21_600, 43_200, 86_400];
const DAY = 86_400;

/** Where a device is shown beside others there is no room for this count. */
const BESIDE_OTHERS = [
  'app.agent.network_topology',
  'app.inventoryDashboard',
  'app.monitoringDashboard',
];

/**
 * The spread comes last, so a custom_driver_parameter_id already on the parameter wins over the
 * one taken from its id.
 */
const own = (one: DriverParameter) => ({ custom_driver_parameter_id: one.id, ...one });

/** How a script runs on a device. What is blue can be changed. */
export function DriverDetails({ driver, association, isCollaborated }: DriverDetailsProps) {
  const { id: associationId, customDriverId: driverId, sample_period, parameters } = association;
  const { state } = useCurrentStateAndParams();
  const place = { driverId, associationId };
  const [isSaving, setSaving] = useState(false);

  const editParameters = () =>
    askForSetup({
      existingParameters: parameters ?? [],
      isAuthenticationRequired: false,
      isCollaborated,
      async save({ parameters: all = [], changedParameters }, compare) {
        setSaving(true);
        try {
          // Read afresh before saving, so that compare gets the values the service holds now;
          // those drawn here serve if the answer has none. Should compare throw, nothing is sent.
          const { data } = await driverAssociationsApi.getAssociationInfo(place);
          compare(data.parameters ?? parameters ?? []);
          await store.dispatch(
            driverAssociationsActions.updateAssociationParameters({
              ...place,
              allParameters: all.map(own),
              changes: { parameters: changedParameters.map(own) },
            }),
          );
        } finally {
          // Runs on failure too; otherwise the spinner would stay in place of the link.
          setSaving(false);
        }
      },
      renews: [deviceReadings, scriptsOnDevice],
    });

  // Periods shorter than the script's minimum are not offered: with a minimum of 1000 the choices
  // begin at 1800. No minimum counts as 0 and leaves all nine.
  const choosePeriod = () =>
    openLayer(ChooseTimePopup, {
      title: translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.SAMPLE_TIME_POPUP.TITLE'),
      subTitle: translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.SAMPLE_TIME_POPUP.SUBTITLE'),
      submitTestId: 'set-sample-time-value',
      name: 'available_sample_time',
      choices: PERIODS.filter((one) => one >= (driver.minimal_sample_period ?? 0)),
      current: sample_period ?? 0,
      toText: periodText,
      onSave(seconds) {
        // Of now: a script that a colleague has started meanwhile goes on.
        const { selectById } = customDriverAssociationsSelectors;
        // If the entry has left the store meanwhile, the status this was drawn with is used.
        const { status } = selectById(store.getState(), associationId) ?? association;
        // The status travels with the period and is stored with it, so an outdated DISABLED would
        // be written over a newer ENABLED.
        const changes = { sample_period: seconds, status };
        return store.dispatch(driverAssociationsActions.updateAssociation({ ...place, changes }));
      },
      renews: [],
    });
  // A day is the longest of PERIODS, so a minimum of a day leaves nothing to choose and the period
  // is plain text.
  const mayChoose = !isCollaborated && association.minimal_sample_period !== DAY;

  return (
    <div className="tvx-script-facts">
      {sample_period !== undefined && (
        <span data-testid="tvx-sample-time">
          {translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.LABEL')}{' '}
          {mayChoose ? (
            <Label isLink data-testid="open-sample-period-popup" onClick={choosePeriod}>
              {periodText(sample_period)}
            </Label>
          ) : (
            <b>{periodText(sample_period)}</b>
          )}
        </span>
      )}
      {parameters && parameters.length > 0 && (
        <span>
          {translate('PARAMETERS')}{' '}
          {isSaving ? (
            <Spinner data-testid="parameters-count-spinner" width={14} />
          ) : (
            <Label isLink data-testid="driver-parameters" onClick={() => void editParameters()}>
              {parameters.length}
            </Label>
          )}
        </span>
      )}
      {!BESIDE_OTHERS.includes(state?.name ?? '') && (
        <span>
          {translate('CUSTOM_DRIVERS.CONSUMED_VARIABLES')}{' '}
          <b data-testid="consumed-variables-amount">{association.used_variables ?? 0}</b>
        </span>
      )}
    </div>
  );
}

/*
 * Shows and changes three settings of a script: the minimal sample period, the timeout and whether
 * credentials are required. The first two open the same popup with different choices and words,
 * while the third is a switch that writes directly. All of them write through `updateScript` and
 * name the same questions to renew.
 */
import { SwitchField } from '@/kit/form/SwitchField';
import { Label } from '@/kit/Label';
import { openLayer } from '@/kit/layers/openLayer';
import { scriptDetails, scripts } from '../../scriptQuestions';
import { translate } from '../../scripts.texts';
import { updateScript } from '../../scriptWrites';
import { periodText } from '../../templates/templateFacts';
import { useDriverEditor } from '../editorContext';
import { ChooseTimePopup } from './ChooseTimePopup';

/**
 * In seconds, from 5 minutes (300) to 24 hours (86_400). The form finds the current period by
 * exact match, so one outside this list comes up with nothing selected.
 */
const PERIODS = [300, 600, 900, 1800, 3600, 7200, 21_600, 43_200, 86_400];
/**
 * Seconds as well, from half a minute to two minutes.
 */
const TIMEOUTS = [30, 60, 120];

/**
 * Leaves the count in seconds, so 120 is not turned into minutes; periods go through `periodText`
 * instead.
 */
const secondsText = (seconds: number) =>
  translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.COUNT_SECONDS', { seconds });

/** How often a script may run, how long it may take, and whether it signs in. */
export function Options() {
  const { driver } = useDriverEditor();
  const { minimal_sample_period: period, timeout } = driver;
  // The settings belong both to the list of scripts and to the details of this one, so both are
  // named after any change here.
  const renews = [scripts, scriptDetails(driver.id)];

  const choosePeriod = () =>
    openLayer(ChooseTimePopup, {
      title: translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.SAMPLE_TIME_POPUP.TITLE', {
        isMinimal: true,
      }),
      subTitle: translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.SAMPLE_TIME_POPUP.SUBTITLE', {
        isMinimal: true,
      }),
      submitTestId: 'confirm-sample-time-value',
      name: 'available_sample_time',
      choices: PERIODS,
      current: period,
      toText: periodText,
      // The parameter bears the name of the field, so the shorthand builds the update. Only this
      // one field is sent.
      onSave: (minimal_sample_period) => updateScript(driver.id, { minimal_sample_period }),
      renews,
    });
  const chooseTimeout = () =>
    openLayer(ChooseTimePopup, {
      title: translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.TIMEOUT_POPUP.TITLE'),
      subTitle: translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.TIMEOUT_POPUP.SUBTITLE'),
      submitTestId: 'confirm-timeout-value',
      name: 'available_timeout',
      choices: TIMEOUTS,
      current: timeout,
      toText: secondsText,
      // Called `chosen` to keep it apart from the outer `timeout`, which is the value before the
      // change.
      onSave: (chosen) => updateScript(driver.id, { timeout: chosen }),
      renews,
    });

  // A period or timeout of 0, or none, is shown as a dash. Its link still opens the popup, where
  // no choice is selected then.
  return (
    <section className="tvx-card" data-testid="driver-options">
      <div className="tvx-script-option">
        {translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.MIN_LABEL')}
        <Label isLink data-testid="select-sample-time" onClick={choosePeriod}>
          {period ? periodText(period) : '–'}
        </Label>
      </div>
      <div className="tvx-script-option">
        {translate('SCRIPTS.TIMEOUT')}
        <Label isLink data-testid="select-timeout" onClick={chooseTimeout}>
          {timeout ? secondsText(timeout) : '–'}
        </Label>
      </div>
      <div data-testid="credentials-required">
        <SwitchField
          data-testid="credential-required"
          label={translate('CUSTOM_DRIVERS.CREDENTIALS_REQUIRED')}
          hint={translate('CUSTOM_DRIVERS.CREDENTIAL_REQUIRED_DESCRIPTION')}
          value={driver.credentials_required}
          onChange={(credentials_required) => updateScript(driver.id, { credentials_required })}
          failed="SCRIPTS.NOT_SAVED"
          renews={renews}
        />
      </div>
    </section>
  );
}

/*
 * Shows one popup with up to two parts, the login for a device and the values of the script's
 * parameters, and answers through onCloseClick. Each part has its own form state. While something
 * is missing or wrong, isReady keeps the popup from being applied. Applying turns the texts back
 * into typed values, saves them if the caller gave a save, and then closes with the setup.
 */
import { FormPart } from '@/kit/form/FormPart';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from '../scripts.texts';
import type { ScriptSetup, SetupQuestion } from './askForSetup';
import { ParameterField } from './ParameterField';
import { toParameterForm, toParameters, valueProblem } from './parameterForm';
import {
  emptyCredentials,
  isComplete,
  ScriptCredentialsFields,
  toSent,
} from './ScriptCredentialsFields';
import { SetupTitle } from './SetupTitle';
import './ScriptSetupPopup.css';

interface ScriptSetupPopupProps extends SetupQuestion, OpenedProps {
  /**
   * Called with the setup after applying and with nothing on closing, which is how the one who
   * asked tells an answer from a cancel.
   */
  onCloseClick(setup?: ScriptSetup): void;
}

/** Asks what a script needs on one device: who may sign in there, and the values of its parameters. */
export function ScriptSetupPopup({
  existingParameters = [],
  isAuthenticationRequired,
  showStoreCredentialsCheckbox = false,
  isCollaborated = false,
  save,
  renews,
  show,
  onCloseClick,
}: ScriptSetupPopupProps) {
  // Apart from the parameters, so that the changes sent below are about parameters only.
  const login = useFormValues(emptyCredentials);
  // The form is keyed by the id of the parameter and holds texts or lists of texts, not the stored
  // values: the number 85 is edited as '85'.
  const { values, field, sendChanges } = useFormValues(() => toParameterForm(existingParameters));
  // On a shared site it is never ready, so nothing can be applied there. Without parameters, every
  // is true, and only the login counts.
  const isReady =
    !isCollaborated &&
    (!isAuthenticationRequired || isComplete(login.values)) &&
    existingParameters.every((one) => !valueProblem(one, values[one.id]));

  async function apply() {
    // Takes all parameters, changed or not. Numbers can be converted here because isReady has
    // ruled out texts that are none.
    const parameters = toParameters(existingParameters, values);
    // The credentials and the parameters are left out entirely when there are none to give. The
    // list of changes starts empty and is filled below, once the changes are known.
    const setup: ScriptSetup = {
      ...(isAuthenticationRequired && { credentials: toSent(login.values) }),
      ...(parameters.length > 0 && { parameters }),
      changedParameters: [],
    };
    await sendChanges(
      (form) => form,
      async (changes, compare) => {
        // The changes are keyed by id: if only the parameter with id 2 was edited, only that one
        // is listed. This has to come before save, which gets the same setup object.
        setup.changedParameters = parameters.filter(({ id }) => id in changes);
        // What is stored is turned into the texts of the form first, so that like is compared with
        // like. Without a save, the setup just goes to the one who asked.
        await save?.(setup, (stored) => compare(toParameterForm(stored)));
      },
    );
    // Comes last, so that the window waits for the save before it closes with the answer.
    onCloseClick(setup);
  }

  return (
    <FormPopup
      data-testid="script-setup-popup"
      open={show}
      onClose={() => onCloseClick()}
      title={translate('CUSTOM_DRIVERS.SCRIPT_SETUP.TITLE')}
      subTitle={translate(
        isCollaborated
          ? 'CUSTOM_DRIVERS.SCRIPT_SETUP.SUB_TITLE_COLLABORATED'
          : 'CUSTOM_DRIVERS.SCRIPT_SETUP.SUB_TITLE',
      )}
      submitText={translate('APPLY')}
      submitTestId="apply-button"
      onSubmit={apply}
      failed="SCRIPTS.NOT_SAVED"
      renews={renews}
      isReady={isReady}
    >
      {isAuthenticationRequired && (
        <FormPart
          data-testid="script-setup-auth"
          title={
            <SetupTitle icon="lock">
              {translate('CUSTOM_DRIVERS.SCRIPT_SETUP.CREDENTIALS_SECTION.TITLE')}
            </SetupTitle>
          }
        >
          <ScriptCredentialsFields
            field={login.field}
            showStoreCredentialsCheckbox={showStoreCredentialsCheckbox}
          />
        </FormPart>
      )}
      {existingParameters.length > 0 && (
        <FormPart
          data-testid="script-setup-params"
          title={
            <SetupTitle icon="setup">
              {translate('CUSTOM_DRIVERS.SCRIPT_SETUP.PARAMETER_SECTION.TITLE')}
            </SetupTitle>
          }
        >
          {existingParameters.map((parameter) => (
            <ParameterField
              key={parameter.id}
              parameter={parameter}
              disabled={isCollaborated}
              required
              {...field(parameter.id, (stored) => [stored].flat().join(', '))}
              value={values[parameter.id] ?? ''}
            />
          ))}
        </FormPart>
      )}
    </FormPopup>
  );
}

/*
 * Draws one function of the script with its validity, a link to its place in the code and a button
 * that tests it. Pressing that button goes through `run`, which starts the test at once or first
 * asks for parameters and credentials. Device, parameters and the running test come from the
 * shared editor state, so one running test disables the button in every row.
 */
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { DriverFunction } from '@/requests/scripts/scriptRecords';
import { needsCredentials } from '../../scriptAccess';
import { translate } from '../../scripts.texts';
import { askForSetup } from '../../setup/askForSetup';
import { useDriverEditor } from '../editorContext';

/** A function that can be called: its name leads to its line, the button tries it. */
export function FunctionRow({ tested }: { tested: DriverFunction }) {
  const { code, driver, testing, parameters: reply } = useDriverEditor();
  // Undefined until the parameters have been answered; the test button is disabled that long.
  const parameters = reply.answer;
  const { device, running, test } = testing;
  const { name, label, documentation, valid } = tested;
  // The stored verdict counts only while the code is unchanged. With `code_is_valid` false the
  // button is blocked, but after an edit that verdict is about older code and no longer blocks it.
  const isWrong = !code.codeChanged && (!driver.code_is_valid || code.hasErrors);

  async function run(): Promise<void> {
    if (!device || !parameters) return;
    const isAuthenticationRequired = needsCredentials(driver, device);
    // With an empty parameter list and no credentials needed there is nothing to ask. One
    // parameter, or a need for credentials, is enough to open the setup.
    if (parameters.length === 0 && !isAuthenticationRequired) return test({ name, label });
    const setup = await askForSetup({
      existingParameters: parameters,
      isAuthenticationRequired,
      showStoreCredentialsCheckbox: true,
    });
    // Leaving the setup without an answer starts no test.
    if (setup) await test({ name, label }, setup);
  }

  return (
    <div className="tvx-script-function" data-testid="function-row">
      <SvgIcon
        iconName={valid ? 'tick-circle' : 'alert'}
        color={valid ? 'online' : 'offline'}
        size={1}
        aria-label={translate(valid ? 'SCRIPTS.FUNCTION_FINE' : 'SCRIPTS.FUNCTION_WRONG')}
      />
      <button type="button" onClick={() => code.goToFunction(tested)}>
        <b className="tvx-text-ellipsis">{label || name}</b>
        <small className="tvx-text-ellipsis">{documentation}</small>
      </button>
      <Button
        height="small"
        data-testid="run-code"
        aria-label={translate('SCRIPTS.TEST_FUNCTION', { name: label || name })}
        right={device ? !isWrong || 'SCRIPTS.CORRECT_FIRST' : 'SCRIPTS.CHOOSE_DEVICE_FIRST'}
        disabled={!device || !parameters || isWrong || running !== undefined}
        loading={running?.name === name}
        onClick={run}
      >
        {translate('SCRIPTS.TEST')}
      </Button>
    </div>
  );
}

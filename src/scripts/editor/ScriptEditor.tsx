/*
 * Puts the screen for editing one script together: the header with its name and devices, the side
 * column and the code pane. It creates the shared state of the editor once and hands it down
 * through `DriverEditorContext`, so that the panes work on the same code and the same test run.
 * The number of devices is asked for here, too, but serves the header alone and stays out of the
 * context.
 */
import '../scripts.labels.texts';
import { useAnswer } from '@/api/useAnswer';
import { Breadcrumbs } from '@/components/Breadcrumbs';
import { StripPlace } from '@/components/ScreenStrip';
import { useUnsavedWork } from '@/components/useUnsavedWork';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { DriverAssociationsButton } from '../associations/DriverAssociationsButton';
import { LIBRARY } from '../openScript';
import { devicesOfScript, scriptParameters } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { CodePane } from './CodePane';
import { DriverDetailsPopup } from './DriverDetailsPopup';
import { DriverEditorContext } from './editorContext';
import { EditorSideColumn } from './side/EditorSideColumn';
import { useCodeEditor } from './useCodeEditor';
import { useTestRun } from './useTestRun';
import '@/kit/Card.css';
import './ScriptEditor.css';

export function ScriptEditor({ driver }: { driver: CustomDriver }) {
  // Must come before `useTestRun`, which takes this same object, so that a test and the code pane
  // deal with one state of the code.
  const code = useCodeEditor(driver);
  const testing = useTestRun(driver, code);
  // The whole reply goes into the context, not just its answer, so that the panes can tell waiting
  // and failure from an empty list.
  const parameters = useAnswer(scriptParameters(driver.id));
  // The button in the header counts as unknown only until there is an answer or a failure. Without
  // the second condition it would stay unknown for good after a failed request.
  const devices = useAnswer(devicesOfScript(driver.id));
  // Hands over whether there is unsaved code, and what keeps that code should the session end
  // before it is saved.
  useUnsavedWork(code.hasUnsavedCode, code.keepForNextSignIn);
  return (
    <DriverEditorContext value={{ driver, code, testing, parameters }}>
      <div className="tvx-script-editor">
        <header data-testid="driver-header">
          <Breadcrumbs
            path={[
              { label: translate('SCRIPTS.INTEGRATIONS'), to: LIBRARY.to },
              { label: translate('SCRIPTS.TITLE'), ...LIBRARY },
            ]}
            current={driver.name}
          />
          <div className="tvx-script-editor__name">
            <h1>{driver.name}</h1>
            <Button
              type="navigation"
              data-testid="edit-driver-details"
              aria-label={translate('SCRIPTS.EDIT_DETAILS')}
              onClick={() => openLayer(DriverDetailsPopup, { driver })}
            >
              <SvgIcon iconName="edit" />
            </Button>
            <DriverAssociationsButton
              driver={driver}
              isUnknown={!devices.answer && !devices.hasFailed}
            />
          </div>
          {driver.description && <p>{driver.description}</p>}
        </header>
        <StripPlace />
        <div className="tvx-script-editor__panes">
          <EditorSideColumn />
          <CodePane />
        </div>
      </div>
    </DriverEditorContext>
  );
}

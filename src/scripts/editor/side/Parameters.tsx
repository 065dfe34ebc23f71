/*
 * Lists the parameters of a script with their usual values, in a section that can be folded. A
 * press on one opens the popup with that parameter for editing, and the button below opens the
 * same popup without one, which creates a new one. The list comes from the shared editor state,
 * which the function rows also use when they prepare a test.
 */
import { Label } from '@/kit/Label';
import { LoadingBox } from '@/kit/LoadingBox';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { generateLabel } from '../../generateLabel';
import { translate } from '../../scripts.texts';
import { toText } from '../../setup/parameterForm';
import { useDriverEditor } from '../editorContext';
import { FoldingSection } from './FoldingSection';
import { ParameterPopup } from './ParameterPopup';

/**
 * With 99 parameters the button for adding is still there; from 100 on a notice takes its place.
 */
const MOST_PARAMETERS = 100;

/** Values that differ from device to device, and what they are without being set. */
export function Parameters() {
  const { driver, parameters: reply } = useDriverEditor();
  // An answer wins over a failure: once there is a list it stays on screen even if `hasFailed` is
  // set. Only without an answer does a failure show the link for asking again, and with neither
  // the spinner runs.
  const { answer: parameters } = reply;
  // The count is left out until there is an answer. An empty list is an answer as well, so it
  // shows 0 and the button for adding. A usual value that is a list is joined for display, so
  // ['a', 'b'] reads 'a, b'.
  return (
    <section className="tvx-card">
      <FoldingSection
        title={translate('SCRIPTS.PARAMETERS')}
        count={parameters?.length}
        data-testid="driver-parameters-section"
      >
        {!parameters && reply.hasFailed && (
          <Label isLink onClick={reply.askAgain}>
            {translate('SCRIPTS.PARAMETERS_MISSING')}
          </Label>
        )}
        <LoadingBox
          display="block"
          loading={!parameters && !reply.hasFailed}
          hideChildrenOnLoading
          spinnerWidth={25}
        >
          {parameters?.map((parameter) => (
            <button
              key={parameter.id}
              type="button"
              className="tvx-script-parameter"
              onClick={() => openLayer(ParameterPopup, { driverId: driver.id, parameter })}
            >
              <span className="tvx-text-ellipsis">{generateLabel(parameter)}</span>
              <small className="tvx-text-ellipsis">{[toText(parameter)].flat().join(', ')}</small>
            </button>
          ))}
          {!parameters ? null : parameters.length < MOST_PARAMETERS ? (
            <button
              type="button"
              className="tvx-script-add"
              data-testid="add-parameter-button"
              onClick={() => openLayer(ParameterPopup, { driverId: driver.id })}
            >
              <SvgIcon iconName="plus" size={1} />
              {translate('ADD_PARAMETER')}
            </button>
          ) : (
            <small>{translate('CUSTOM_DRIVERS.PARAMETERS_LIMIT_REACHED')}</small>
          )}
        </LoadingBox>
      </FoldingSection>
    </section>
  );
}

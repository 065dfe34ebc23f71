/*
 * Shows the rows of the script's main functions, depending on how the check of the code went.
 * While it is pending there is a spinner, and after a failure a link that runs the check again.
 */
import { Label } from '@/kit/Label';
import { LoadingBox } from '@/kit/LoadingBox';
import { translate } from '../../scripts.texts';
import { useDriverEditor } from '../editorContext';
import { FunctionRow } from './FunctionRow';

/** The two functions that every script has. */
export function Functions() {
  // A failed check can leave `isChecked` false, so loading must look at both flags; otherwise the
  // spinner would go on beside the link for trying again.
  const { code } = useDriverEditor();
  return (
    <div data-testid="mandatory-functions">
      <h3>{translate('CUSTOM_DRIVERS.FUNCTIONS')}</h3>
      {code.hasCheckFailed && (
        <Label isLink onClick={() => void code.check()}>
          {translate('SCRIPTS.FUNCTIONS_MISSING')}
        </Label>
      )}
      <LoadingBox
        display="block"
        loading={!code.isChecked && !code.hasCheckFailed}
        hideChildrenOnLoading
        spinnerWidth={25}
      >
        {code.functions.map((one) => (
          <FunctionRow key={one.name} tested={one} />
        ))}
      </LoadingBox>
    </div>
  );
}

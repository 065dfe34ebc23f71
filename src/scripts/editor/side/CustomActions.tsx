/*
 * Lists the custom actions of a script, each in a row that can be tested, and offers to add
 * another until the limit is reached. Adding goes in two steps: the code is asked for a name
 * first, and then a popup collects the rest and passes it to `code.addAction`.
 */
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../../scripts.texts';
import { isFullOfActions } from '../defaultCode';
import { useDriverEditor } from '../editorContext';
import { CreateActionPopup } from './CreateActionPopup';
import { FoldingSection } from './FoldingSection';
import { FunctionRow } from './FunctionRow';

/** What a script can do beside reading the device. */
export function CustomActions() {
  const { code } = useDriverEditor();
  const { actions } = code;
  // Nothing appears before the code is checked, neither a count nor the button for adding. A hook
  // added to this component must go above this return, since hooks have to run on every render.
  if (!code.isChecked) return null;

  async function add(): Promise<void> {
    // The popup shows the name as fixed, so it must be known before opening. Without a name no
    // popup opens.
    const name = await code.findActionName();
    if (name) openLayer(CreateActionPopup, { name, onAdd: code.addAction });
  }

  return (
    <FoldingSection
      title={translate('CUSTOM_DRIVERS.CUSTOM_ACTIONS')}
      count={actions.length}
      data-testid="custom-actions"
    >
      {actions.map((one) => (
        <FunctionRow key={one.name} tested={one} />
      ))}
      {isFullOfActions(actions.length) ? (
        <small>{translate('CUSTOM_DRIVERS.ACTION_LIMIT_REACHED')}</small>
      ) : (
        <button
          type="button"
          className="tvx-script-add"
          data-testid="add-custom-function"
          aria-disabled={code.isSaving || undefined}
          onClick={add}
        >
          <SvgIcon iconName="plus" size={1} />
          {translate('ADD_CUSTOM_ACTION')}
        </button>
      )}
    </FoldingSection>
  );
}

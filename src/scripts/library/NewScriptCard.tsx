import { openLayer } from '@/kit/layers/openLayer';
import { translate } from '../scripts.texts';
import { CreateScriptPopup } from './CreateScriptPopup';
import { ScriptCard } from './ScriptCard';

export const NewScriptCard = ({ isDisabled }: { isDisabled: boolean }) => (
  <ScriptCard
    data-testid="new-script-card"
    icon="plus"
    title={translate('SCRIPTED_INTEGRATIONS.NEW_SCRIPT')}
    description={translate('SCRIPTED_INTEGRATIONS.CREATE.SCRIPT_DESCRIPTION')}
    isDisabled={isDisabled}
    onClick={() => openLayer(CreateScriptPopup, {})}
  />
);

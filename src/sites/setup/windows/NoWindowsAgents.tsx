import { Label } from '@/kit/Label';
import { Spinner } from '@/kit/Spinner';
import { openHelpCenter } from '../helpCenter';
import { translate } from '../setup.texts';

export function NoWindowsAgents() {
  return (
    <div data-testid="agent-to-activate-list">
      <div className="tvx-setup-windows__nobody">
        <strong>{translate('AGENT_SETUP_LAUNCHER.WAITING.NO_AGENTS_TITLE')}</strong>
        <Label isLink onClick={() => openHelpCenter('gettingStarted')}>
          {translate('AGENT_SETUP_LAUNCHER.WAITING.NO_AGENTS_SUBTITLE')}
        </Label>
      </div>
      <p className="tvx-setup-windows__searching">
        <Spinner Component="span" width={16} />
        {translate('AGENT_SETUP_LAUNCHER.WAITING.SEARCHING_LABEL')}
      </p>
    </div>
  );
}

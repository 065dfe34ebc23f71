import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Label } from '@/kit/Label';
import { externalBrowser } from '@/platform/externalBrowser';
import { scripts, scriptTemplates } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { EmptyLibrary } from './EmptyLibrary';
import { ExistingScripts } from './ExistingScripts';
import './ScriptLibrary.css';

/** All scripts of the account, and the ways to get another one. */
export function ScriptLibrary() {
  const library = useAnswer(scripts());
  const readyMade = useAnswer(scriptTemplates());
  const templates = readyMade.answer ?? [];
  return (
    <div className="tvx-script-library">
      <p>
        {translate('SCRIPTED_INTEGRATIONS.DESCRIPTION')}{' '}
        <Label isLink onClick={() => openPage('SCRIPTED_INTEGRATIONS.EXAMPLES_URL')}>
          {translate('SCRIPTED_INTEGRATIONS.DESCRIPTION_HERE')}
        </Label>{' '}
        {translate('SCRIPTED_INTEGRATIONS.DESCRIPTION_LEARN')}{' '}
        <Label isLink onClick={() => openPage('SCRIPTED_INTEGRATIONS.HELP_PAGE_URL')}>
          {translate('SCRIPTED_INTEGRATIONS.DESCRIPTION_HELP_PAGE')}
        </Label>
        .
      </p>
      {readyMade.hasFailed && !readyMade.isLoading && (
        <p role="alert">
          {translate('SCRIPTS.TEMPLATES_MISSING')}{' '}
          <Label isLink onClick={readyMade.askAgain}>
            {translate('SCRIPTS.TRY_AGAIN')}
          </Label>
        </p>
      )}
      <Loaded reply={library}>
        {(drivers) =>
          drivers.length > 0 ? (
            <ExistingScripts drivers={drivers} templates={templates} />
          ) : (
            <EmptyLibrary templates={templates} />
          )
        }
      </Loaded>
    </div>
  );
}

const openPage = (
  address: 'SCRIPTED_INTEGRATIONS.EXAMPLES_URL' | 'SCRIPTED_INTEGRATIONS.HELP_PAGE_URL',
) => externalBrowser.openUrl(translate(address));

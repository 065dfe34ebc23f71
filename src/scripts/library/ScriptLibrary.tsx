import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Label } from '@/kit/Label';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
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
  const examples = translate('SCRIPTED_INTEGRATIONS.EXAMPLES_URL');
  return (
    <div className="tvx-script-library">
      <p>
        {translate('SCRIPTED_INTEGRATIONS.DESCRIPTION')}
        {examples && (
          <>
            {' '}
            <UserGuideLink
              link={examples}
              text={translate('SCRIPTED_INTEGRATIONS.DESCRIPTION_HERE')}
            />{' '}
            {translate('SCRIPTED_INTEGRATIONS.DESCRIPTION_LEARN')}{' '}
            <UserGuideLink
              link={translate('SCRIPTED_INTEGRATIONS.HELP_PAGE_URL')}
              text={translate('SCRIPTED_INTEGRATIONS.DESCRIPTION_HELP_PAGE')}
            />
            .
          </>
        )}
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

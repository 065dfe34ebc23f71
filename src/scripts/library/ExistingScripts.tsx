import { useState } from 'react';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { openLayer } from '@/kit/layers/openLayer';
import { SearchInput } from '@/kit/SearchInput';
import { isFoundIn } from '@/platform/pastedText';
import type { CustomDriver, TemplateSummary } from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';
import { TemplateCard } from '../templates/TemplateCard';
import { TemplatesLibraryPopup } from '../templates/TemplatesLibraryPopup';
import { useTemplatePreview } from '../templates/useTemplatePreview';
import { LibraryScriptRow } from './LibraryScriptRow';
import { NewScriptCard } from './NewScriptCard';
import { ScriptCard } from './ScriptCard';

const MOST_USED = 3;

interface ExistingScriptsProps {
  /** Last saved first. */
  drivers: readonly CustomDriver[];
  templates: readonly TemplateSummary[];
}

export function ExistingScripts({ drivers, templates }: ExistingScriptsProps) {
  const [searchText, search] = useState('');
  const preview = useTemplatePreview();
  const found = drivers.filter((driver) => isFoundBy(driver, searchText));
  const mostUsed = [...templates]
    .sort((one, other) => other.usage_count - one.usage_count)
    .slice(0, MOST_USED);
  return (
    <>
      <section aria-label={translate('SCRIPTS.ADD')}>
        <header>
          <h2>{translate('SCRIPTS.ADD')}</h2>
          <small>{translate('SCRIPTED_INTEGRATIONS.EXISTING.SUBTITLE')}</small>
        </header>
        <div className="tvx-script-library__cards">
          <NewScriptCard isDisabled={preview.openingId !== undefined} />
          {mostUsed.map((template) => (
            <TemplateCard key={template.id} template={template} preview={preview} />
          ))}
          {templates.length > MOST_USED && (
            <ScriptCard
              data-testid="view-all-templates"
              icon="library"
              isLink
              title={translate('SCRIPTED_INTEGRATIONS.VIEW_ALL_TEMPLATES', {
                numberOfTemplates: templates.length,
              })}
              description={translate('SCRIPTED_INTEGRATIONS.PRE_CONFIGURED_SCRIPTS')}
              isDisabled={preview.openingId !== undefined}
              onClick={() => openLayer(TemplatesLibraryPopup, { templates })}
            />
          )}
        </div>
      </section>
      <section aria-label={translate('SCRIPTS.YOURS')}>
        <header>
          <h2>{translate('SCRIPTS.YOURS')}</h2>
          <small>{translate('SCRIPTED_INTEGRATIONS.EXISTING.AUTOMATION_AND_SCRIPTS')}</small>
          <SearchInput
            data-testid="existing-scripts-search"
            className="tvx-script-library__search"
            placeholder={translate('SCRIPTED_INTEGRATIONS.SEARCH_FOR')}
            onChange={search}
          />
        </header>
        {found.length > 0 && (
          <ul className="tvx-card tvx-script-library__rows">
            {found.map((driver) => (
              <LibraryScriptRow key={driver.id} driver={driver} />
            ))}
          </ul>
        )}
        <NoResultPlaceholder show={found.length === 0} searchText={searchText} />
      </section>
    </>
  );
}

function isFoundBy({ name, description }: CustomDriver, text: string): boolean {
  return [name, description].some((one) => isFoundIn(one, text));
}

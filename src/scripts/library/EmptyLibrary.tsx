import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import type { TemplateSummary } from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';
import { TemplateSearch } from '../templates/TemplateSearch';
import { TemplatesLibrary } from '../templates/TemplatesLibrary';
import { useTemplatePreview } from '../templates/useTemplatePreview';
import { useTemplateSearch } from '../templates/useTemplateSearch';
import { NewScriptCard } from './NewScriptCard';

/** Whoever has no script yet starts with one of the ready-made ones, or a new one. */
export function EmptyLibrary({ templates }: { templates: readonly TemplateSummary[] }) {
  const search = useTemplateSearch(templates);
  const preview = useTemplatePreview();
  return (
    <>
      <section aria-label={translate('SCRIPTED_INTEGRATIONS.EMPTY.TITLE')}>
        <header>
          <h2>{translate('SCRIPTED_INTEGRATIONS.EMPTY.TITLE')}</h2>
          <small>{translate('SCRIPTED_INTEGRATIONS.EMPTY.SUBTITLE')}</small>
        </header>
        <div className="tvx-script-library__cards">
          <NewScriptCard isDisabled={preview.openingId !== undefined} />
        </div>
      </section>
      {templates.length > 0 && (
        <section aria-label={translate('SCRIPTED_INTEGRATIONS.EMPTY.PRECONFIGURED_SCRIPTS')}>
          <header>
            <h2>{translate('SCRIPTED_INTEGRATIONS.EMPTY.PRECONFIGURED_SCRIPTS')}</h2>
            <TemplateSearch search={search} />
          </header>
          <TemplatesLibrary templates={search.shown} preview={preview} />
          <NoResultPlaceholder show searchText={search.unmatched} />
        </section>
      )}
    </>
  );
}

/*
 * Groups the templates by category and shows each group as a section of cards. The preview is only
 * passed through, so that all cards of all sections share it.
 */
import type { TemplateSummary } from '@/requests/scripts/scriptRecords';
import { TemplateCard } from './TemplateCard';
import type { TemplatePreviews } from './useTemplatePreview';
import './TemplatesLibrary.css';

interface TemplatesLibraryProps {
  templates: readonly TemplateSummary[];
  preview: TemplatePreviews;
}

/** Ready-made scripts by category, in the order in which they come. */
export function TemplatesLibrary({ templates, preview }: TemplatesLibraryProps) {
  // A Set keeps the order of first appearance: templates of the categories B, A, B give the
  // sections B and A. Within a section the templates keep their order as well.
  const categories = [...new Set(templates.map(({ category }) => category))];
  return (
    <div data-testid="templates-library" className="tvx-templates-library">
      {categories.map((category) => (
        <section key={category} aria-label={category}>
          <h3>{category}</h3>
          <div>
            {templates
              .filter((one) => one.category === category)
              .map((template) => (
                <TemplateCard key={template.id} template={template} preview={preview} />
              ))}
          </div>
        </section>
      ))}
    </div>
  );
}

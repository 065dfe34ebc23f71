/*
 * Shows one template as a script card that opens its preview on a click. The cards share one
 * openingId: the card that it names shows the loader, and the others are disabled meanwhile.
 */
import type { TemplateSummary } from '@/requests/scripts/scriptRecords';
import { ScriptCard } from '../library/ScriptCard';
import type { TemplatePreviews } from './useTemplatePreview';

interface TemplateCardProps {
  template: TemplateSummary;
  preview: TemplatePreviews;
}

export const TemplateCard = ({ template, preview: { openingId, open } }: TemplateCardProps) => (
  <ScriptCard
    icon="braces"
    logo={template.logo_url}
    title={template.name}
    description={template.description}
    tag={template.tags?.[0]}
    showLoader={openingId === template.id}
    isDisabled={openingId !== undefined && openingId !== template.id}
    onClick={() => void open(template.id)}
  />
);

import { hasText } from '@/platform/texts';
import type { ReportSection } from './reportDocument';
import { translate } from './reports.texts';

/** The service may have newer sections than this application knows. */
export function sectionName({ name }: Pick<ReportSection, 'name'>): string {
  const key = `CUSTOM_REPORTS.${name.toUpperCase()}.LABEL`;
  return hasText(key) ? translate(key) : name.replaceAll('_', ' ');
}

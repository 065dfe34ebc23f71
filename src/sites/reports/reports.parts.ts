/*
 * Adds a tab that leads to the reports state.
 */
import './reports.labels.texts';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteTabs: [{ state: 'app.agent.reports', label: 'SITE.REPORTS' }],
};

/*
 * Picks the main facts of a template and shows each as a small card with an icon. The facts are
 * first put into one table, where a fact that does not apply has false or undefined for its words,
 * and the list then skips those.
 */
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import type { ScriptTemplate } from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';
import { periodText, readingsEstimate } from './templateFacts';

/** What matters most about a ready-made script, at a glance. */
export function TemplateCards({ template }: { template: ScriptTemplate }) {
  const { has_actions, requirements, protocols, parameters, sample_period_s } = template;
  // Each entry is an icon, its words and a test id. The icon is also the key in the list, so no
  // two facts may share one. Boolean keeps a count of 0 from getting through as words. Of three
  // protocols only the first two are named, as 'A | B'.
  const facts: [IconName, string | false | undefined, string?][] = [
    ['play', has_actions && translate('ACTIONS_AVAILABLE')],
    [
      'lock',
      requirements?.credentials &&
        translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.CREDENTIALS_REQUIRED'),
      'requirements-credentials-card',
    ],
    [
      'protocols',
      Boolean(protocols?.length) &&
        `${translate('PROTOCOLS')}: ${protocols?.slice(0, 2).join(' | ')}`,
      'protocols-period-card',
    ],
    [
      'setup',
      Boolean(parameters?.length) &&
        translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.PARAMETERS_REQUIRED', {
          count: parameters?.length,
        }),
      'configuration-requirements-card',
    ],
    [
      'clock',
      Boolean(sample_period_s) &&
        `${translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.LABEL')}: ${periodText(sample_period_s ?? 0)}`,
      'sample-period-card',
    ],
    [
      'variables',
      `${translate('CUSTOM_DRIVERS.METRICS_CONSUMED')} ${readingsEstimate(template)}`,
      'variables-card',
    ],
  ];
  return (
    <ul className="tvx-template__cards">
      {facts.map(
        ([icon, words, testId]) =>
          words && (
            <li key={icon} className="tvx-card" data-testid={testId}>
              <SvgIcon iconName={icon} size={2} />
              {words}
            </li>
          ),
      )}
    </ul>
  );
}

/*
 * Lists the details of a template as pairs of a term and its value. The values are gathered in one
 * object first, lists being joined into one text, and then shown in the order written there.
 */
import type { ScriptTemplate } from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';
import { readingsEstimate } from './templateFacts';

/** All that is known of a ready-made script. */
export function TemplateRows({ template }: { template: ScriptTemplate }) {
  const { requirements, tested_on, parameters, protocols, execution_timeout_s, tags } = template;
  // Credentials come first, then the other needs. An entry that is false or undefined is filtered
  // out before joining.
  const needs = [
    requirements?.credentials && translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.CREDENTIALS_REQUIRED'),
    ...(requirements?.others ?? []),
  ];
  // The keys are also the ends of text keys: TAGS is shown under 'SCRIPTS.TEMPLATE.TAGS', so a new
  // fact needs a text of that name. An empty list joins to an empty text and gets no row.
  const facts = {
    DESCRIPTION: template.description,
    NEEDS: needs.filter(Boolean).join(', '),
    TESTED_ON: tested_on?.map(({ name, version }) => `${name} (${version})`).join(', '),
    PARAMETERS: parameters?.map(({ label, name }) => label || name).join(', '),
    PROTOCOLS: protocols?.join(', '),
    READINGS: readingsEstimate(template),
    TIMEOUT:
      execution_timeout_s &&
      translate('DEVICE.DETAILS.DRIVER.TIMEOUT_SECONDS', { seconds: execution_timeout_s }),
    TAGS: tags?.join(', '),
  };
  return (
    <dl className="tvx-card tvx-template__facts">
      {Object.entries(facts).map(
        ([fact, value]) =>
          value && (
            <div key={fact}>
              <dt>{translate(`SCRIPTS.TEMPLATE.${fact as keyof typeof facts}`)}</dt>
              <dd>{value}</dd>
            </div>
          ),
      )}
    </dl>
  );
}

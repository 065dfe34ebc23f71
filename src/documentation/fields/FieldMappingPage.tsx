import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate } from '../documentation.texts';
import { fieldMapping } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { FieldMappingRow } from './FieldMappingRow';
import './FieldMapping.css';

/** Which fields a sync writes, and in which direction: for all sites of the account. */
export function FieldMappingPage({ system }: { system: DocumentationSystem }) {
  const reply = useAnswer(fieldMapping(system.id));
  return (
    <TitledCard
      className="tvx-field-mapping"
      data-testid="match-fields-page"
      title={translate('EXTERNAL_INTEGRATIONS.IT_GLUE.MATCH_FIELDS.TAB')}
      hint={translate('EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.SUBTITLE')}
    >
      <Loaded reply={reply}>
        {(fields) =>
          fields.length === 0 ? (
            <p>{translate('DOCUMENTATION.NO_FIELDS')}</p>
          ) : (
            <table data-testid="fields-section">
              <thead>
                <tr>
                  <th>
                    {translate('EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.FIELDS')}
                  </th>
                  <th>{translate('DOCUMENTATION.DIRECTION')}</th>
                  <th>
                    {translate(
                      'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.SYSTEM_FIELDS',
                      { documentationName: system.name },
                    )}
                  </th>
                  <th>{translate('DOCUMENTATION.FIELD_SYNC')}</th>
                </tr>
              </thead>
              <tbody>
                {fields.map((field) => (
                  <FieldMappingRow
                    key={field.documentation_system_field}
                    system={system}
                    field={field}
                  />
                ))}
              </tbody>
            </table>
          )
        }
      </Loaded>
    </TitledCard>
  );
}

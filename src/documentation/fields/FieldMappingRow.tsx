import '../documentation.texts';
import { changeAnswer } from '@/api/sessionAnswers';
import { useWrite } from '@/api/useWrite';
import { Toggle } from '@/kit/Toggle';
import {
  externalIntegrationFieldMappingHandler,
  type FieldMapping,
} from '@/requests/integrations/fieldMappingHandler';
import { fieldMapping } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { FieldDirectionButton } from './FieldDirectionButton';
import { fieldLabel, readableName } from './fieldNames';

interface FieldMappingRowProps {
  system: DocumentationSystem;
  field: FieldMapping;
}

/** A field here and there. It shows a change once the service has accepted it. */
export function FieldMappingRow({ system, field }: FieldMappingRowProps) {
  const change = useWrite(
    async (changes: Partial<FieldMapping>) => {
      const changed = { ...field, ...changes };
      await externalIntegrationFieldMappingHandler.setFieldMapping(system.id, changed);
      // One field of ours may stand for several of theirs.
      changeAnswer(fieldMapping(system.id), (fields) =>
        fields.map((one) =>
          one.documentation_system_field === changed.documentation_system_field ? changed : one,
        ),
      );
    },
    { failed: 'DOCUMENTATION.FIELD_NOT_CHANGED' },
  );
  const label = fieldLabel(field.tarvex_field);
  return (
    <tr data-testid="field-row" className={field.enabled ? undefined : 'tvx-field-mapping__off'}>
      <th scope="row">{label}</th>
      <td>
        <FieldDirectionButton
          systemName={system.name}
          field={field}
          isBusy={change.wanted?.sync_direction !== undefined}
          onChange={(sync_direction) => void change.run({ sync_direction })}
        />
      </td>
      <td>{readableName(field.documentation_system_field)}</td>
      <td data-testid="toggle-button-wrapper">
        <Toggle
          aria-label={label}
          checked={field.enabled}
          loading={change.wanted?.enabled !== undefined}
          onChange={() => void change.run({ enabled: !field.enabled })}
        />
      </td>
    </tr>
  );
}

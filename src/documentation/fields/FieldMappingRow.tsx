import '../documentation.texts';
import { useWrite } from '@/api/useWrite';
import { Toggle } from '@/kit/Toggle';
import type { FieldDirection } from '@/requests/integrations/documentationSyncHandlers';
import type { FieldMapping } from '@/requests/integrations/fieldMappingHandler';
import { fieldMapping } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { changeField } from './changeField';
import { FieldDirectionButton } from './FieldDirectionButton';
import { fieldLabel, readableName } from './fieldNames';

interface FieldMappingRowProps {
  system: DocumentationSystem;
  field: FieldMapping;
}

/** A field here and there. It shows a change once the service has accepted it. */
export function FieldMappingRow({ system, field }: FieldMappingRowProps) {
  const options = {
    failed: 'DOCUMENTATION.FIELD_NOT_CHANGED',
    renews: [fieldMapping(system.id)],
  } as const;
  const turn = useWrite(
    (sync_direction: FieldDirection) => changeField(system.id, field, { sync_direction }),
    options,
  );
  const toggle = useWrite(
    (enabled: boolean) => changeField(system.id, field, { enabled }),
    options,
  );
  const label = fieldLabel(field.tarvex_field);
  return (
    <tr data-testid="field-row" className={field.enabled ? undefined : 'tvx-field-mapping__off'}>
      <th scope="row">{label}</th>
      <td>
        <FieldDirectionButton
          systemName={system.name}
          field={field}
          isBusy={turn.isBusy}
          onChange={(direction) => void turn.run(direction)}
        />
      </td>
      <td>{readableName(field.documentation_system_field)}</td>
      <td data-testid="toggle-button-wrapper">
        <Toggle
          aria-label={label}
          checked={field.enabled}
          loading={toggle.isBusy}
          onChange={() => void toggle.run(!field.enabled)}
        />
      </td>
    </tr>
  );
}

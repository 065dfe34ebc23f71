import { changeRecord } from '@/api/changeRecord';
import { changeAnswer } from '@/api/sessionAnswers';
import {
  externalIntegrationFieldMappingHandler,
  type FieldMapping,
} from '@/requests/integrations/fieldMappingHandler';
import { fieldMapping, readFieldMapping } from '../documentationQuestions';

/** A pair is only taken whole, and a colleague may have changed the rest of it. */
export async function changeField(
  system: string,
  { documentation_system_field: name }: FieldMapping,
  changes: Partial<FieldMapping>,
): Promise<void> {
  // One field of ours may stand for several of theirs.
  const isMeant = (field: FieldMapping) => field.documentation_system_field === name;
  const changed = await changeRecord(
    `field ${name} of ${system}`,
    async () => (await readFieldMapping(system)).find(isMeant),
    (field) => ({ ...field, ...changes }),
    (field) => externalIntegrationFieldMappingHandler.setFieldMapping(system, field),
  );
  changeAnswer(fieldMapping(system), (fields) =>
    fields.map((field) => (isMeant(field) ? changed : field)),
  );
}

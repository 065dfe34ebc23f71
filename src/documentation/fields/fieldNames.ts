import { type TextKey, translate as translateKit } from '@/platform/texts';
import '../documentation.texts';

/** Every other field travels one way only, to the documentation system. */
const TURNABLE = ['name', 'type', 'make', 'model', 'room', 'notes', 'user_serial'];

export const isTurnable = (field: string): boolean => TURNABLE.includes(field);

const LABELS: Readonly<Record<string, TextKey>> = {
  status: 'DOCUMENTATION.FIELD.STATUS',
  room: 'LOCATION',
  hw_address: 'DOCUMENTATION.FIELD.MAC_ADDRESS',
  primary_ip: 'EXTERNAL_INTEGRATIONS.IT_GLUE.MATCH_FIELDS.IP_ADDRESS',
  user_serial: 'SERIAL_NUMBER',
};

/** "configuration_type_id" is "configuration type", "macAddress" is "mac Address". */
export const readableName = (field: string): string =>
  field
    .replaceAll('_id', '')
    .replace(/[A-Z]/g, (letter) => ` ${letter}`)
    .replace(/[_-]/g, ' ');

export function fieldLabel(field: string): string {
  const label = LABELS[field];
  return label ? translateKit(label) : readableName(field);
}

import type { NewTrigger } from '@/domain/devices/sensors/sensorTrigger';
import { toOperand } from '../../monitoring/operands';

interface SensorAlertForm {
  name: string;
  /** The place of the function in its list, counted from 1; a text, since a list of choices gives it. */
  functionId: string;
  first: string;
  second: string;
}

/** What the form edits, as the service takes it: only as many values as the comparison needs. */
export const toNewTrigger = (
  { name, functionId, first, second }: SensorAlertForm,
  operands: number,
  isFigure: boolean,
): NewTrigger => ({
  name: name.trim(),
  function_id: Number(functionId),
  operands: [first, second].slice(0, operands).map((text) => toOperand(text, isFigure)),
});

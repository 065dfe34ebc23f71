/*
 * Finds the script behind an association in the list of scripts, and falls back on what the
 * association itself carries. The fallback also serves while the list has no answer yet, so
 * callers may rely only on `id`, `name` and `credentials_required`.
 */
import { useAnswer } from '@/api/useAnswer';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import type { DriverAssociation } from '../associations/driverAssociation';
import { scripts } from '../scriptQuestions';

type KnownScript = Pick<CustomDriver, 'id' | 'name' | 'credentials_required'> &
  Partial<CustomDriver>;

/** Of a script that somebody else owns only the device's own record tells. */
export function useScript({ customDriverId: id, custom_driver }: DriverAssociation): KnownScript {
  const { answer } = useAnswer(scripts());
  return (
    answer?.find((one) => one.id === id) ?? {
      id,
      name: custom_driver?.name ?? '',
      credentials_required: custom_driver?.credentials_required ?? false,
    }
  );
}

import { useState } from 'react';
import { isFailure } from '@/api/failure';
import { translate } from './organizations.texts';

/** Two organizations can't share a name: the field says so until another one is typed. */
export function useTakenName(typed: string) {
  const [taken, setTaken] = useState<string>();
  return {
    problem:
      typed === taken
        ? translate('INVENTORY_DASHBOARD.ORGANIZATIONS.ORGANIZATION_NAME_ALREADY_EXISTS')
        : undefined,
    explains(error: unknown): boolean {
      if (!isFailure(error, 409)) return false;
      setTaken(typed);
      return true;
    },
  };
}

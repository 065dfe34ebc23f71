import { useState } from 'react';
import { isFailure } from '@/api/failure';
import { translate } from './ticketing.texts';
import type { TicketSystem } from './ticketSystem';

/** Some ticket systems tell by their status which field was wrong: the words then stand there. */
export function useConnectionRefusals({ refusals = {} }: TicketSystem) {
  const [told, setTold] = useState<Record<string, string>>({});
  return {
    refusals: told,
    forget: () => setTold({}),
    explains(error: unknown): boolean {
      const refusal = isFailure(error) && refusals[error.outsideStatus ?? 0];
      if (refusal) setTold({ [refusal.field]: translate(refusal.text) });
      return Boolean(refusal);
    },
  };
}

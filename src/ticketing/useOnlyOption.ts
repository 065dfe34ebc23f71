/*
 * Watches a choice that is offered but not yet made, and passes its single option to onChange as
 * soon as the answer shows that there is only one.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { type Choice, type Connection, isMissing } from './ticketSystem';

/** What depends on another choice, and has only one option there, is chosen by itself. */
export function useOnlyOption(
  choice: Choice,
  connection: Connection,
  onChange: (members: Connection) => void,
): void {
  const isOpen = choice.isOffered?.(connection) !== false && isMissing(choice, connection);
  const { answer } = useAnswer(isOpen ? choice.source?.(connection) : undefined);
  const options = (answer && choice.offered(answer)) ?? [];
  const isOnly = options.length === 1;
  // An effect event sees the latest answer, connection and onChange, although the effect below
  // depends on isOnly alone.
  const take = useEffectEvent(async () => {
    if (answer) onChange(await choice.toMembers(options, answer, connection));
  });
  useEffect(() => {
    if (isOnly) void take();
  }, [isOnly]);
}

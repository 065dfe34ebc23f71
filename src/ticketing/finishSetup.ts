/*
 * Hands a setup to keepConnection behind a loader that names the ticket system, then answers with
 * the same form, marked as done.
 */
import type { SetupAnswers } from './CredentialsStep';
import { keepConnection, showingLoader } from './keepConnection';
import { translate } from './ticketing.texts';
import type { Connection, TicketSystem } from './ticketSystem';

interface Setup {
  system: TicketSystem;
  channelId: number | undefined;
  opened: Connection;
  form: Connection;
  secrets?: Connection | undefined;
}

/** With its choices the channel is complete. */
export async function finishSetup(setup: Setup): Promise<SetupAnswers> {
  await showingLoader(
    translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTING', {
      ticketingSystem: setup.system.name,
    }),
    () => keepConnection(setup),
  );
  // Reached only after the wait above has ended without an error, so a failure that is passed on
  // never reads as done.
  return { form: setup.form, isDone: true };
}

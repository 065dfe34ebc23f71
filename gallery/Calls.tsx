/*
 * Draws a button for each named call, runs the pressed one against the sample service and shows
 * its outcome in a status line. A run first waits for the sample site to be open, then hands the
 * call a `tell` for news on the way, and finally replaces that news with the answer or the error's
 * message. `running` holds the name of the call at work and locks the buttons meanwhile.
 */
import { useState } from 'react';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { inject } from '@/platform/injector';
import { admitUser } from '@/shell/admitUser';

const SITE = 107_001;

let opening: Promise<void> | undefined;

/** Signs in to the sample service and opens its largest site, once for the whole gallery. */
export function openSampleSite(): Promise<void> {
  // Keeps the promise, not its result, so a second caller during the sign-in waits for the same
  // one.
  opening ??= open();
  return opening;
}

/**
 * The steps build on each other: the sign-in comes first, and the site is loaded after the list of
 * agents.
 */
async function open(): Promise<void> {
  await inject('userService').login('owner@sample.test', 'sample');
  await admitUser();
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
}

/** Gives what the service answered; `tell` shows what comes in meanwhile. */
export type Call = (tell: (text: string) => void) => unknown;

/** What services do for screens that are still to come, called on the sample service. */
export function Calls({ calls }: { calls: Record<string, Call> }) {
  const [told, tell] = useState<{ text: string; isRefused?: boolean }>();
  const [running, setRunning] = useState<string>();

  async function run(name: string, call: Call) {
    setRunning(name);
    tell(undefined);
    try {
      await openSampleSite();
      const answer = await call((text) => tell({ text }));
      // `JSON.stringify(undefined)` gives undefined, not a text, so a call without an answer ends
      // as "Done" below; an object such as `{ id: 1 }` is shown as `{"id":1}`.
      const text = typeof answer === 'string' ? answer : JSON.stringify(answer);
      tell({ text: text ?? 'Done' });
    } catch (error) {
      tell({ text: error instanceof Error ? error.message : String(error), isRefused: true });
    } finally {
      setRunning(undefined);
    }
  }
  return (
    <Box flexDirection="column" gap="sm" style={{ maxWidth: 560 }}>
      <Box gap="sm" flexWrap="wrap">
        {Object.entries(calls).map(([name, call]) => (
          <Button
            key={name}
            loading={running === name}
            disabled={running !== undefined}
            onClick={() => void run(name, call)}
          >
            {name}
          </Button>
        ))}
      </Box>
      <Label
        role="status"
        Component="p"
        color={told?.isRefused ? 'offline' : undefined}
        style={{ overflowWrap: 'anywhere', minHeight: 20 }}
      >
        {told?.text}
      </Label>
    </Box>
  );
}

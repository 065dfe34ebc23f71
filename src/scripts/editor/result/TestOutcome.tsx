/*
 * Renders the end of one test run as a panel: a verdict in the header, then three tabs for the
 * log, the readings and the tables, each with its count. The verdict is worked out from the run
 * and also decides which tab is open at first. After that the tab number is local state, and the
 * content below shows the part whose number equals it. Both tables get the agent's time zone,
 * while the log does without it. Closing is left to the caller through `onClose`.
 */
import { useEffect, useRef, useState } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { Tab, Tabs } from '@/kit/Tabs';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { outcomeText } from '../../outcomeText';
import { translate } from '../../scripts.texts';
import type { TestResult } from '../useTestRun';
import { OutcomeTables } from './OutcomeTables';
import { ScriptLogs } from './ScriptLogs';
import { VariablesTable } from './VariablesTable';
import './TestOutcome.css';

interface TestOutcomeProps {
  result: TestResult;
  onClose: () => void;
}

/** How a test has ended. It lies over the lower part of the code, which can be read on. */
export function TestOutcome({ result: { run, tested, device }, onClose }: TestOutcomeProps) {
  const { log, variables, tables } = run;
  // Both must hold: a run with the outcome 'success' that also carries an `error_type` counts as
  // failed. An empty `error_type` counts as none.
  const isSuccess = run.outcome === 'success' && !run.error_type;
  // Who reads of a failure looks for its reason.
  const [tab, setTab] = useState(isSuccess && variables.length + tables.length > 0 ? 1 : 0);
  // Stays undefined while no agent is found for the device, so both tables have to cope without a
  // zone.
  const agentTimezone = useLive(() => inject('agentService').getAgent(device.agent_id)?.timezone);
  const frame = useRef<HTMLElement>(null);
  // On a phone the button that was pressed stands far above.
  useEffect(() => {
    // 'nearest' scrolls no further than needed, so a panel that is already in view stays where it
    // is. The empty dependency list ties this to mounting: a new result given to the same mounted
    // panel does not scroll again.
    frame.current?.scrollIntoView({ block: 'nearest' });
  }, []);
  // `||` rather than `??`, so that an empty label gives way to the name too.
  const words = { name: tested.label || tested.name, device: device.name };
  return (
    <section ref={frame} className="tvx-test-outcome" aria-label={translate('SCRIPTS.RESULT')}>
      <header data-testid="outcome-status-label">
        <SvgIcon
          iconName={isSuccess ? 'tick-circle' : 'alert'}
          color={isSuccess ? 'online' : 'offline'}
          size={2}
        />
        <b data-testid="selected-function-label">
          {translate(isSuccess ? 'SCRIPTS.PASSED' : 'SCRIPTS.FAILED', words)}
        </b>
        <span role="status">{outcomeText(run)}</span>
        <Button type="navigation" height="small" aria-label={translate('CLOSE')} onClick={onClose}>
          <SvgIcon iconName="close" />
        </Button>
      </header>
      <Tabs px="md" py="none" value={tab} onChange={setTab}>
        <Tab label={translate('SCRIPTS.LOG')}>
          <small>{log.length}</small>
        </Tab>
        <Tab label={translate('SCRIPTS.READINGS')}>
          <small>{variables.length}</small>
        </Tab>
        <Tab label={translate('SCRIPTS.TABLES')}>
          <small>{tables.length}</small>
        </Tab>
      </Tabs>
      <div className="tvx-test-outcome__content" data-testid="drivers-logs-data">
        {tab === 0 && <ScriptLogs scriptLog={log} />}
        {tab === 1 &&
          (variables.length > 0 ? (
            <VariablesTable variables={variables} agentTimezone={agentTimezone} />
          ) : (
            <p>{translate('SCRIPTS.NO_READINGS')}</p>
          ))}
        {tab === 2 &&
          (tables.length > 0 ? (
            <OutcomeTables tables={tables} agentTimezone={agentTimezone} />
          ) : (
            <p>{translate('SCRIPTS.NO_TABLES')}</p>
          ))}
      </div>
    </section>
  );
}

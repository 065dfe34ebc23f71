import { useState } from 'react';
import { isFailure, logFailure, refusalText } from '@/api/failure';
import { type TellRefusal, tellRefusal } from '@/api/write';
import { useLifetime } from '@/platform/lifetime';
import { liveChanged } from '@/platform/live';
import { executeDriverCode } from '@/requests/scripts/driverRequests';
import type { CodeError, CustomDriver } from '@/requests/scripts/scriptRecords';
import { type FoundDevice, readAccessKeys } from '../foundDevices';
import { translate } from '../scripts.texts';
import type { ScriptSetup } from '../setup/askForSetup';
import { soundRun } from './result/soundRun';
import { scriptsUnderTest } from './scriptsUnderTest';
import type { CodeEditing } from './useCodeEditor';

interface TestedFunction {
  name: string;
  label: string;
}

export interface TestResult {
  /** Counts the tests: each result is looked at anew. */
  number: number;
  run: ReturnType<typeof soundRun>;
  tested: TestedFunction;
  device: FoundDevice;
}

/** Runs one function of the script on a device, with what stands in the editor. */
export function useTestRun(driver: CustomDriver, code: CodeEditing) {
  const screen = useLifetime();
  const [device, setDevice] = useState<FoundDevice>();
  const [running, setRunning] = useState<TestedFunction>();
  const [result, setResult] = useState<TestResult>();

  /** The next test need not ask for what the service has kept now. */
  async function renewKeys({ id }: FoundDevice): Promise<void> {
    const device_access_keys = await readAccessKeys(id);
    if (screen.aborted) return;
    setDevice((chosen) => (chosen?.id === id ? { ...chosen, device_access_keys } : chosen));
  }

  /**
   * The service runs what it has stored: that must be what stands in the editor. A function of code with
   * errors does not run.
   */
  async function isReady(tested: TestedFunction): Promise<boolean> {
    if (!code.codeChanged && code.hasErrors) return false;
    const found = await code.store();
    if (!found) return false;
    const { errors } = found;
    if (errors.length === 0) return true;
    tellRefusal(
      translate('CUSTOM_DRIVERS.DRIVER_CODE_VALIDATION_DESCRIPTION', { functionName: tested.name }),
      errorText(errors),
    );
    return false;
  }

  async function test(tested: TestedFunction, setup: Partial<ScriptSetup> = {}): Promise<void> {
    if (!device || running) return;
    setRunning(tested);
    scriptsUnderTest.add(driver.id);
    try {
      if (!(await isReady(tested))) return;
      const { data } = await executeDriverCode({
        agentId: device.agent_id,
        deviceId: device.id,
        driverId: driver.id,
        functionName: tested.name,
        timeout: driver.timeout,
        credentials: setup.credentials,
        parameters: setup.parameters,
      });
      const run = soundRun(data);
      if (!screen.aborted) {
        setResult((before) => ({ number: (before?.number ?? 0) + 1, run, tested, device }));
      }
      if (setup.credentials?.store) {
        renewKeys(device).catch((error) => logFailure('The keys of a device were not read', error));
      }
    } catch (error) {
      logFailure('A script could not be tested', error);
      tellFailedTest(error);
    } finally {
      scriptsUnderTest.delete(driver.id);
      liveChanged();
      setRunning(undefined);
    }
  }

  return { device, setDevice, running, result, closeResult: () => setResult(undefined), test };
}

const TITLES = { 412: 'CUSTOM_DRIVERS.PRECONDITION_FAILED', 504: 'SCRIPTS.TIMEOUT' } as const;

function tellFailedTest(error: unknown, tell: TellRefusal = tellRefusal): void {
  const status = isFailure(error) ? (error.status as keyof typeof TITLES) : undefined;
  tell(translate((status && TITLES[status]) ?? 'SCRIPTS.NOT_TESTED'), refusalText(error));
}

/** One line for each thing that is wrong. */
const errorText = (errors: readonly CodeError[]): string =>
  errors.map(({ type, message, line }) => `${type}: ${message} at line ${line}.`).join('\n\n');

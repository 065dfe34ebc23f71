/*
 * Draws the form, the buttons and the outcome of a route test. It keeps no state of its own: the
 * form and the test live in useRouteTest, and edits go back through change. The start button hands
 * the target and the packet count to test.start, after which the flags of the test choose between
 * the running note, the failure, the invitation and the result. While a test runs or its result
 * shows, the fields are locked, so they keep telling what the result belongs to.
 */
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Field } from '@/kit/form/Field';
import { classNames } from '@/kit/htmlEnhancer';
import { Input } from '@/kit/Input';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { Select } from '@/kit/select/Select';
import { settings } from '@/platform/settings';
import { TransferIcons } from '../TransferIcons';
import { packetCount, packetsProblem } from './packets';
import { RouteResultView } from './RouteResultView';
import { translate } from './route.texts';
import { CUSTOM, targetHost, targetProblem } from './targets';
import type { RouteTestState } from './useRouteTest';
import './RouteAnalysis.css';

/** The way of packets from the site to a public host. */
export function RouteAnalysis({ test }: { test: RouteTestState }) {
  // useRouteTest sets at most one of isRunning, hasFailed and result at a time; with none of them
  // set, the panel invites people to start.
  const { isRunning, hasFailed, result, form, change } = test;
  const { target, typed, packets, isRaw } = form;
  const isCustom = target === CUSTOM;
  // The typed host counts only while the custom target is chosen, so bad text left in the hidden
  // field doesn't block a test. For the packets, '' passes as the usual 10, while '101' is above
  // the limit.
  const isPossible =
    packetsProblem(packets) === undefined && (!isCustom || targetProblem(typed) === undefined);

  // With a result on screen the same button offers a new test: test.start then just clears the
  // result, which unlocks the fields, and a second press runs the test.
  function start() {
    // Without this, a raw view opened for the last result would show again under the next one.
    change({ isRaw: false });
    // For the custom target, ' example.org ' becomes 'example.org', and empty text gives the
    // default host. The promise isn't awaited, as the outcome arrives through the state of the
    // hook.
    void test.start(targetHost(target, typed), packetCount(packets));
  }
  return (
    <TitledCard
      title={translate('ROUTE.TITLE')}
      hint={translate('ROUTE.HINT')}
      className="tvx-route"
      actions={
        <div className="tvx-route__buttons">
          {result && (
            <Button onClick={() => change({ isRaw: true })}>{translate('ROUTE.RAW')}</Button>
          )}
          <Button
            variant={result ? 'neutral' : 'positive'}
            loading={isRunning}
            disabled={!isPossible}
            leftIcon={result && <SvgIcon iconName="rebooting" size="small" />}
            onClick={start}
          >
            {translate(result ? 'ROUTE.NEW_TEST' : 'ROUTE.START')}
          </Button>
        </div>
      }
    >
      <div className={classNames('tvx-route__target', isCustom && 'tvx-route__target--custom')}>
        <Field
          label={translate('ROUTE.TARGET')}
          value={target}
          onChange={(next) => change({ target: next })}
          disabled={isRunning || result !== undefined}
        >
          {(control) => (
            <Select
              {...control}
              groups={[
                {
                  key: 'targets',
                  items: [
                    ...settings.ROUTE_TARGETS.map(({ name, host }) => ({
                      value: host,
                      title: name,
                    })),
                    { value: CUSTOM, title: translate('ROUTE.CUSTOM') },
                  ],
                },
              ]}
            />
          )}
        </Field>
        {isCustom && (
          <Field
            label={translate('ROUTE.HOST')}
            value={typed}
            problem={targetProblem(typed)}
            onChange={(next) => change({ typed: next })}
            disabled={isRunning || result !== undefined}
          >
            {(control) => <Input {...control} placeholder={settings.ROUTE_DEFAULT_HOST} />}
          </Field>
        )}
        <Field
          label={translate('ROUTE.PACKETS')}
          value={packets}
          problem={packetsProblem(packets)}
          onChange={(next) => change({ packets: next })}
          disabled={isRunning || result !== undefined}
        >
          {(control) => <Input {...control} inputMode="numeric" />}
        </Field>
      </div>
      <div aria-live="polite">
        {isRunning && (
          <div className="tvx-route__running">
            <TransferIcons animationType="BOUNCE_INFINITE" />
            <p>{translate('ROUTE.RUNNING')}</p>
          </div>
        )}
        {hasFailed && (
          <Placeholder
            iconName="warning"
            title={translate('ROUTE.FAILED')}
            hint={translate('ROUTE.FAILED_HINT')}
          />
        )}
        {!isRunning && !hasFailed && !result && (
          <Placeholder iconName="network-stroke" title={translate('ROUTE.READY')} />
        )}
      </div>
      {result && <RouteResultView result={result} isRaw={isRaw} />}
    </TitledCard>
  );
}

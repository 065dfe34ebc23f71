/*
 * Shows how many devices of a table aren't linked to its overlay, lets people try the linking
 * again and reports what was done and what was refused. The devices are taken from the rows of the
 * table; `fix` hands them to `addOverlayLinksToDevices` and keeps the outcome in state. Once there
 * is a result, `Fixed` replaces `ToFix` and only the button to close remains. Refusals are grouped
 * by code and put into words by `explain`.
 */
import { useState } from 'react';
import { logAndThrow } from '@/api/logAndThrow';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import type { LinkError } from '@/requests/dashboards/overlayLinks';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { deviceRows } from '../table/deviceRows';
import { isDevice } from '../table/monitoredRow';
import { rowsQuestion } from '../table/rowsQuestion';
import { addOverlayLinksToDevices, type OverlayLinkResult } from './addOverlayLinksToDevices';
import { getDeviceNotLinkedToOverlay } from './getDeviceNotLinkedToOverlay';
import { countDevices, refusalsByCode } from './linkErrors';
import { translate } from './overlayLinks.texts';
import './FixIssuesPopup.css';

interface FixIssuesPopupProps extends OpenedProps {
  widget: DashboardWidget;
}

/** Tries once more to give all devices of a table the sensors that it shows. */
export function FixIssuesPopup({ widget, ...opened }: FixIssuesPopupProps) {
  const { name, configuration, custom_filter } = widget;
  const { overlay_id: overlayId = 0 } = configuration;
  const reply = useAnswer(rowsQuestion(widget));
  // Empty until the rows have arrived, which makes `count` 0 and leaves just the button to close.
  // Rows that aren't devices are left out.
  const devices = reply.answer?.rows.filter(isDevice) ?? [];
  const [result, setResult] = useState<OverlayLinkResult>();
  const count = getDeviceNotLinkedToOverlay({ devices, overlayId }).length;
  // All devices are handed over, not only the counted ones. A run that fails leaves `result`
  // undefined, so the button stays for another try; one that succeeds also renews the rows.
  const fix = useWrite(
    async () =>
      setResult(
        await addOverlayLinksToDevices({
          selectedDevices: devices,
          overlayId,
          customFilterId: custom_filter?.id,
        }).catch((error) => logAndThrow('Error during addOverlayLinksToDevices', error)),
      ),
    { failed: 'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.FAILED', renews: [deviceRows] },
  );
  const close = <Button onClick={() => opened.onCloseClick()}>{translateKit('CLOSE')}</Button>;
  // The result decides before the count does: refused devices may still be counted after the rows
  // are renewed, yet the popup then shows the reasons and doesn't offer the same run again.
  const isToFix = !result && count > 0;
  return (
    <Popup
      {...opened}
      title={translate('MONITORING_DASHBOARDS.FIX_ISSUES.TITLE')}
      subTitle={translate('MONITORING_DASHBOARDS.FIX_ISSUES.DESCRIPTION', { name })}
      secondaryButton={isToFix ? close : undefined}
      primaryButton={
        isToFix ? (
          <Button variant="positive" loading={fix.isBusy} onClick={() => void fix.run()}>
            {translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.ACTION_REQUIRED.BUTTON_TEXT')}
          </Button>
        ) : (
          close
        )
      }
    >
      <div className="tvx-fix-issues" aria-live="polite">
        {result ? (
          <Fixed result={result} />
        ) : (
          <Loaded reply={reply}>{() => <ToFix count={count} isBusy={fix.isBusy} />}</Loaded>
        )}
      </div>
    </Popup>
  );
}

/**
 * While the run lasts, the heading with the count stays and only the text below it changes.
 */
function ToFix({ count, isBusy }: { count: number; isBusy: boolean }) {
  if (count === 0) return <NoIssues />;
  return (
    <>
      <b>
        {translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.ACTION_REQUIRED.TITLE', { count })}
      </b>
      <p>
        {translate(
          isBusy
            ? 'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.MOUNTING_SENSORS'
            : 'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.ACTION_REQUIRED.DESCRIPTION',
        )}
      </p>
    </>
  );
}

/**
 * Serves two cases: nothing was to be fixed from the start, or a run has neither linked nor
 * refused a device.
 */
const NoIssues = () => (
  <>
    <b>{translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.NO_ISSUES.TITLE')}</b>
    <p>
      {translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.NO_ISSUES.DESCRIPTION')} <SupportMail />
    </p>
  </>
);

/**
 * Success and refusals can show together: with 3 devices linked and others refused for one code,
 * the first part counts 3, and the second gets `hasDone` as true and lists one item.
 */
function Fixed({ result }: { result: OverlayLinkResult }) {
  const count = result.processedWithSuccessDeviceIds.length;
  // Pairs of a code and its errors, so that each code gets one line, however many devices it
  // concerns.
  const refusals = refusalsByCode(result.errors);
  // A colleague was faster.
  if (count === 0 && refusals.length === 0) return <NoIssues />;
  return (
    <>
      {count > 0 && (
        <>
          <b>{translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.SUCCESS.TITLE', { count })}</b>
          <p>{translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.SUCCESS.DESCRIPTION')}</p>
        </>
      )}
      {refusals.length > 0 && (
        <>
          <b>
            {translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.TITLE', {
              hasDone: count > 0,
            })}
          </b>
          <ul>
            {refusals.map(([code, errors]) => (
              <li key={code}>{explain(code, errors)}</li>
            ))}
          </ul>
          <p>
            {translate('MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.HELP')}{' '}
            <SupportMail />
          </p>
        </>
      )}
    </>
  );
}

/**
 * Codes with a sentence of their own. `explain` looks them up by key, so another code needs just
 * an entry here and its text.
 */
const REASONS = {
  AGENT_CONSUMPTION_LIMIT_EXCEEDED:
    'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.DESCRIPTION_LIMIT_REACHED',
  AGENT_MISSING_FEATURE:
    'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.DESCRIPTION_MISSING_FEATURE',
} as const;

/**
 * For a code that isn't in `REASONS`, the line joins the number of devices with the reason of the
 * first error; further reasons under the same code aren't shown. Where that reason is missing, the
 * code itself stands in.
 */
function explain(code: string, errors: readonly LinkError[]) {
  const count = countDevices(errors);
  // The check by `in` is what justifies the cast, as `code` may be any string.
  if (code in REASONS) return translate(REASONS[code as keyof typeof REASONS], { count });
  return `${translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.DEVICES', { count })}: ${errors[0]?.reason ?? code}`;
}

function SupportMail() {
  const mail = translateKit('SUPPORT_MAIL');
  return <a href={`mailto:${mail}`}>{mail}</a>;
}

/*
 * Turns the monthly report of a site on or off. It draws on three answers: the report's own state,
 * the recipients and the periodic document. A flip goes through ask first, which may refuse it,
 * and then through change, which tells the service. Turning it on takes a ticked recipient and an
 * active section; both directions take a confirmation.
 */
import { useAnswer } from '@/api/useAnswer';
import { SwitchField } from '@/kit/form/SwitchField';
import { Label } from '@/kit/Label';
import { inject } from '@/platform/injector';
import { hasActiveSection, type ReportDocument } from './reportDocument';
import type { ReportRecipient } from './reportHandlers';
import { translate } from './reports.texts';
import { periodicReport, reportDocument, reportRecipients, reportsService } from './reportsService';

/** The service sends the report by itself, at the beginning of every month. */
export function PeriodicSwitch({ siteId }: { siteId: number }) {
  const { answer: report, hasFailed, askAgain } = useAnswer(periodicReport(siteId));
  const { answer: recipients } = useAnswer(reportRecipients(siteId));
  const { answer: document } = useAnswer(reportDocument(siteId, 'periodic'));

  async function ask(isOn: boolean): Promise<boolean> {
    // Turning off goes straight to the question. Turning on without a ticked recipient or an
    // active section shows an alert instead and answers false, so nothing is changed.
    if (!isOn || hasContent(recipients, document)) return isSure(isOn);
    await tellWhatIsMissing();
    return false;
  }
  async function change(isOn: boolean) {
    const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
    // The stem is completed below to ENABLING and ENABLED, or DISABLING and DISABLED, so a search
    // for the whole text keys does not lead here.
    const text = isOn ? 'ENABL' : 'DISABL';
    showLoader(translate(`REPORT.PERIODIC_BACKUP_TOGGLE.${text}ING`), false);
    try {
      await reportsService.togglePeriodicReport(siteId, isOn);
    } catch (error) {
      // The loader has to go before the error is passed on, so that the field can report the
      // failure.
      hideLoader();
      throw error;
    }
    showSuccess(translate(`REPORT.PERIODIC_BACKUP_TOGGLE.${text}ED`));
  }

  const enabled = report?.enabled ?? false;
  // An answer that has not come yet is not the same as an empty one: both warnings wait for
  // theirs, and neither shows while the report is off.
  const isUnread = enabled && recipients !== undefined && !recipients.some(isTicked);
  const isEmpty = enabled && document !== undefined && !hasActiveSection(document);
  return (
    <SwitchField
      label={translate('REPORT.PERIODIC', { enabled: report?.enabled, isUnread, isEmpty })}
      hint={
        !report &&
        hasFailed && (
          <Label isLink onClick={askAgain}>
            {translate('REPORT.PERIODIC.NOT_KNOWN')}
          </Label>
        )
      }
      value={enabled}
      // Turning it off needs neither.
      disabled={!report || (!enabled && (!recipients || !document))}
      asks={ask}
      onChange={change}
      failed="REPORT.PERIODIC.NOT_CHANGED"
    />
  );
}

const isTicked = ({ is_periodic }: ReportRecipient) => is_periodic;

/**
 * An answer that is still missing counts as no content. The switch is disabled in that case while
 * it is off, so the alert does not appear just because of loading.
 */
const hasContent = (
  recipients: readonly ReportRecipient[] | undefined,
  document: ReportDocument | undefined,
): boolean => Boolean(recipients?.some(isTicked) && document && hasActiveSection(document));

async function tellWhatIsMissing(): Promise<void> {
  await inject('tvxPopup').alert({
    type: 'negative',
    title: translate('REPORT.PERIODIC_BACKUP_TOGGLE.NO_RECIPIENTS_SECTIONS.TITLE', {
      enable: true,
    }),
    subTitle: translate('REPORT.PERIODIC_BACKUP_TOGGLE.NO_RECIPIENTS_SECTIONS.SUBTITLE'),
    okType: 'tvx-destructive',
  });
}

async function isSure(enable: boolean): Promise<boolean> {
  // Spreading false adds no property, so only turning on gets a subtitle.
  const answer = await inject('tvxPopup').confirm({
    iconClass: 'changes',
    type: enable ? 'positive' : 'negative',
    title: translate('REPORT.PERIODIC_BACKUP_TOGGLE.TITLE', { enable }),
    ...(enable && { subTitle: translate('REPORT.PERIODIC_BACKUP_TOGGLE.SUBTITLE') }),
    okText: translate(`REPORT.PERIODIC_BACKUP_TOGGLE.YES_${enable ? 'ENABLE' : 'DISABLE'}`),
    okType: enable ? 'tvx-positive' : 'tvx-destructive',
  });
  // Anything but true counts as a refusal.
  return answer === true;
}

/*
 * Lays out the reports page of the open site: a choice between sending now and sending monthly,
 * the fitting controls, the recipients and the sections. `format` steers all of it. Manual ticks
 * are kept in this component's state and shared by `SendButtons` and `ReportRecipients`, while
 * monthly ticks are read from the recipients and written through `reportsService`.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useSelectedTab } from '@/components/useSelectedTab';
import type { RootState } from '@/domain/core/store';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Apart } from '@/kit/Apart';
import { Segments } from '@/kit/Segments';
import { PeriodicSwitch } from './PeriodicSwitch';
import { ReportRecipients } from './ReportRecipients';
import { ReportSections } from './ReportSections';
import type { ReportRecipient } from './reportHandlers';
import { translate } from './reports.texts';
import { reportsService } from './reportsService';
import { SendButtons } from './SendButtons';
import './SiteReports.css';

const tabs = ['manual', 'periodic'] as const;

/** What is told about the site by mail, and to whom: now, or every month. */
export function SiteReports() {
  const siteId = useOpenSiteId();
  const { reportAutomaticTab, reportContentStructure } = useSelector(
    ({ logging_reports }: RootState) => logging_reports.items,
  );
  const [selected, select] = useSelectedTab(tabs, 'manual');
  // Without the tab for monthly reports the format is manual, even if the selected tab says
  // otherwise.
  const format = reportAutomaticTab ? selected : 'manual';
  // The service remembers ticks only for the monthly report.
  const [ticks, setTicks] = useState<Record<string, boolean>>({});
  // A choice made here goes before the recipient's `active`, also when it is `false`: `active:
  // true` with a stored `false` gives unticked. Without either, nobody is ticked.
  const isTicked = ({ email, active = false }: ReportRecipient) => ticks[email] ?? active;
  // Async only because `onTick` has to return a promise. Building on `before` keeps two quick
  // ticks from overwriting each other.
  const tick = async (email: string, isOn: boolean) =>
    setTicks((before) => ({ ...before, [email]: isOn }));

  // The key on the columns makes React mount them afresh when the format changes, so what a row
  // still holds for one format can't show up in the other. The manual ticks live above that key
  // and survive the switch.
  return (
    <div className="tvx-site-reports">
      <header>
        {reportAutomaticTab && (
          <Segments
            aria-label={translate('REPORTS.KIND')}
            choices={[
              { value: 'manual', label: translate('REPORTS.MANUAL') },
              { value: 'periodic', label: translate('REPORTS.PERIODIC') },
            ]}
            value={format}
            onChange={select}
          />
        )}
        {format === 'manual' ? (
          <SendButtons siteId={siteId} isTicked={isTicked} />
        ) : (
          <PeriodicSwitch siteId={siteId} />
        )}
      </header>
      <div key={format} className="tvx-site-reports__columns">
        <Apart>
          {format === 'manual' ? (
            <ReportRecipients siteId={siteId} isTicked={isTicked} onTick={tick} />
          ) : (
            <ReportRecipients
              siteId={siteId}
              isTicked={({ is_periodic = false }) => is_periodic}
              onTick={(email, isOn) => reportsService.setPeriodicRecipient(siteId, email, isOn)}
              isPeriodic
            />
          )}
          {reportContentStructure && <ReportSections siteId={siteId} format={format} />}
        </Apart>
      </div>
    </div>
  );
}

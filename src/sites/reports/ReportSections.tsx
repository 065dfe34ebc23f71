/*
 * Draws the card that lists a report's sections for one format, each with a tick that is saved as
 * soon as it changes. The document is read once in `ReportSections`, narrowed by `soundSections`
 * and handed down row by row. Rows write back through `reportsService.saveCustomReportFormat`, and
 * sections with options also get `DeviceSectionOptions`.
 */
import { useId } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { Loaded } from '@/components/Loaded';
import { useAnswerBelow } from '@/components/useAnswerBelow';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Checkbox } from '@/kit/Checkbox';
import { TitledCard } from '@/kit/cards/TitledCard';
import { DeviceSectionOptions } from './DeviceSectionOptions';
import {
  hasOptions,
  includeSection,
  type ReportFormat,
  type ReportSection,
  soundSections,
} from './reportDocument';
import { translate } from './reports.texts';
import { reportDocument, reportRecipients, reportsService } from './reportsService';
import { sectionName } from './sectionName';
import './ReportSections.css';

interface ReportSectionsProps {
  siteId: number;
  format: ReportFormat;
}

/** What is in the report. */
export function ReportSections({ siteId, format }: ReportSectionsProps) {
  const isBelowRecipients = useMediaQuery('(max-width: 1000px)');
  // Both `useAnswer` calls run on every render, as hooks must, so a wide window passes undefined
  // instead of skipping the second one. Up to 1000px the recipients' answer is taken into account
  // too.
  const report = useAnswerBelow(
    useAnswer(reportDocument(siteId, format)),
    useAnswer(isBelowRecipients ? reportRecipients(siteId) : undefined),
  );
  return (
    <TitledCard
      title={translate('CUSTOM_REPORTS.SECTIONS')}
      className="tvx-report-sections"
      actions={<small>{translate('CUSTOM_REPORTS.SAVED_AT_ONCE')}</small>}
    >
      <Loaded reply={report}>
        {(document) => (
          <ul>
            {soundSections(document).map((section) => (
              <SectionRow key={section.name} siteId={siteId} format={format} section={section} />
            ))}
          </ul>
        )}
      </Loaded>
    </TitledCard>
  );
}

function SectionRow({ siteId, format, section }: ReportSectionsProps & { section: ReportSection }) {
  const id = useId();
  // What is saved is a change made by `includeSection` for this one section, not the document this
  // row was drawn from. A row therefore needs to know nothing about its neighbours.
  const { run, isBusy, wanted } = useWrite(
    (isOn: boolean) =>
      reportsService.saveCustomReportFormat(siteId, format, includeSection(section.name, isOn)),
    { failed: 'CUSTOM_REPORTS.NOT_SAVED' },
  );
  // Until a tick is wanted here, the box follows `section.active`; a section without that field
  // counts as off.
  return (
    <li className="tvx-report-section">
      <label htmlFor={id}>
        <Checkbox
          id={id}
          checked={wanted ?? Boolean(section.active)}
          loading={isBusy}
          onChange={({ target }) => void run(target.checked)}
        />
        {sectionName(section)}
      </label>
      {hasOptions(section) && (
        <DeviceSectionOptions siteId={siteId} format={format} section={section} />
      )}
    </li>
  );
}

/*
 * A form for adding a note to a site's log, with a text and the day it is about. `useFormValues`
 * holds the values and a draft for each site, and submitting sends them through `addNote` and
 * renews the site's activity.
 */
import { DatePicker } from '@/kit/dates/DatePicker';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { TextArea } from '@/kit/form/TextArea';
import { useFormValues } from '@/kit/form/useFormValues';
import { calendarDay, now } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import { translate } from './activity.texts';
import { addNote, siteActivity } from './activityRequests';
import { onThatDay } from './logDays';

const LONGEST = 500;

interface NoteModalProps {
  siteId: number;
  /** The site's time zone, which tells what day is today. */
  zone: Zone;
  onClose: () => void;
}

export function NoteModal({ siteId, zone, onClose }: NoteModalProps) {
  // Today in the site's zone, which may differ from the user's: at 20:00 UTC on 4 May it is
  // already 5 May in Tokyo. It is also the latest day that can be picked.
  const today = calendarDay(now(), zone);
  // `day` stays undefined until one is picked. The picker then shows today, but `addNote` gets no
  // day at all.
  const { values, field, sendChanges, discardChanges } = useFormValues(
    { description: '', day: undefined as Date | undefined },
    { draft: `note about site ${siteId}` },
  );
  // The trimmed text is what gets sent, and it decides whether the form is ready: three spaces
  // become an empty text and cannot be submitted.
  const description = values.description.trim();
  return (
    <FormPopup
      open
      data-testid="add-note-modal"
      onClose={() => {
        // Closing throws the changes away first.
        discardChanges();
        onClose();
      }}
      title={translate('REPORT.LOGGING.ADD_A_NOTE')}
      icon="note-stroke"
      submitText={translate('REPORT.LOGGING.ADD_NOTE')}
      onSubmit={() =>
        sendChanges(
          (note) => note,
          () => addNote(siteId, description, values.day && onThatDay(values.day, zone, now())),
        )
      }
      failed="REPORT.LOGGING.NOT_ADDED"
      renews={[siteActivity]}
      isReady={description !== ''}
    >
      <Field
        label={translate('REPORT.LOGGING.NOTE')}
        required
        maxLength={LONGEST}
        {...field('description')}
      >
        {(control) => (
          <TextArea
            autoFocus
            {...control}
            name="postContent"
            data-testid="note-description"
            placeholder={translate('REPORT.LOGGING.WRITE_NOTE')}
          />
        )}
      </Field>
      <Field label={translate('REPORT.LOGGING.DATE_OF_OCCURRENCE')} {...field('day')}>
        {({ required: _, maxLength: __, value = today, ...control }) => (
          <DatePicker {...control} value={value} max={today} today={today} />
        )}
      </Field>
    </FormPopup>
  );
}

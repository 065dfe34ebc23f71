/*
 * Asks until when the alerts of a site stay off, and stores the answer as alert level NONE with an
 * end time. The end is worked out from whichever of the two kinds is chosen: a clock time at the
 * site, or a span from now. Both keep their values while people switch between them, and the text
 * below the fields tells what the current choice would lead to.
 */
import { useState } from 'react';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Segments } from '@/kit/Segments';
import { momentText, now, ONE_MINUTE } from '@/platform/dates';
import { typedNumber } from '@/platform/figures';
import { useLive } from '@/platform/live';
import { clockTimeAt, inDaysAndHours, instantOf, spanInWords } from './clockTime';
import { SnoozeInterval } from './SnoozeInterval';
import { SnoozeTime } from './SnoozeTime';
import { setAlertLevel } from './setAlertLevel';
import { readSiteAlerts } from './siteAlertStatus';
import { translate } from './siteAlerts.texts';
import './SnoozePopup.css';

interface SnoozePopupProps extends OpenedProps {
  siteId: number;
}

type SnoozeKind = 'datetime' | 'interval';

/** The alerts of a site stay off until a time on its own clock, or for some days and hours. */
export function SnoozePopup({ siteId, show, onCloseClick }: SnoozePopupProps) {
  // Read once on opening, so news about the site cannot change the popup under people's hands.
  const [{ siteName, timezone, ...site }] = useState(() => readSiteAlerts(siteId));
  const [kind, setKind] = useState<SnoozeKind>('datetime');
  // A running snooze is proposed with its present end. Otherwise the clock starts at the current
  // minute, which is not ahead, so a later time has to be picked.
  const { values, field } = useFormValues(() => ({
    clock: clockTimeAt(Math.max(site.snoozedUntil, now()), timezone),
    interval: { days: '0', hours: '1' },
  }));
  // What is said below grows older while people think.
  useLive(() => Math.floor(now() / ONE_MINUTE));

  // A function and not just a value, because it is called again on submit: "1 hour" then counts
  // from the press of the button and not from the last time the popup was drawn.
  const endOfSnooze = () =>
    kind === 'datetime'
      ? instantOf(values.clock, timezone)
      : inDaysAndHours(
          now(),
          typedNumber(values.interval.days),
          typedNumber(values.interval.hours),
        );
  const end = endOfSnooze();
  // False for NaN as well, so a cleared time field asks for a later time instead of showing an end
  // that does not exist.
  const isAhead = end > now();

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('AGENT_ALERT_SNOOZE_POPUP.TITLE')}
      subTitle={siteName}
      icon="alert-snoozed"
      submitText={translate('AGENT_ALERT_SNOOZE_POPUP.SNOOZE_ALERTS')}
      onSubmit={() => setAlertLevel(siteId, 'NONE', endOfSnooze())}
      failed="ALERTS.NOT_SNOOZED"
    >
      <Segments<SnoozeKind>
        aria-label={translate('AGENT_ALERT_SNOOZE_POPUP.SUBTITLE')}
        choices={[
          { value: 'datetime', label: translate('ALERTS.SNOOZE_UNTIL') },
          { value: 'interval', label: translate('ALERTS.SNOOZE_FOR') },
        ]}
        value={kind}
        onChange={setKind}
      />
      {kind === 'datetime' ? (
        <SnoozeTime {...field('clock')} timezone={timezone} isAhead={isAhead} />
      ) : (
        <SnoozeInterval {...field('interval')} />
      )}
      <p className="tvx-snooze-end" aria-live="polite">
        {isAhead ? (
          <>
            <strong>
              {translate('ALERTS.NOBODY_TOLD_UNTIL', {
                time: momentText(end, timezone),
              })}
            </strong>
            <small>{translate('ALERTS.BACK_ON_IN', { span: spanInWords(end - now()) })}</small>
          </>
        ) : (
          <small>{translate('ALERTS.CHOOSE_LATER')}</small>
        )}
      </p>
    </FormPopup>
  );
}

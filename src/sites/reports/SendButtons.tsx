/*
 * Offers the two ways to send a report right now: the list of devices, or the report made of the
 * chosen sections. Both go through `send`, which gathers the ticked addresses and hands them with
 * the manual document to `sendReport`.
 */
import { useAnswer } from '@/api/useAnswer';
import { Button } from '@/kit/Button';
import type { ReportRecipient } from './reportHandlers';
import { translate } from './reports.texts';
import { reportDocument, reportRecipients } from './reportsService';
import { sendReport } from './sendReport';
import { splitRecipients } from './splitRecipients';

interface SendButtonsProps {
  siteId: number;
  isTicked: (recipient: ReportRecipient) => boolean;
}

export function SendButtons({ siteId, isTicked }: SendButtonsProps) {
  const { answer: recipients } = useAnswer(reportRecipients(siteId));
  const { answer: document } = useAnswer(reportDocument(siteId, 'manual'));

  function send(kind: 'devices' | 'custom') {
    if (!recipients || !document) return;
    const { user, customer, others } = splitRecipients(recipients, siteId);
    // Customer and user may be missing, so `flatMap` drops gaps and unticked people in one go.
    // With others [a, b], only b ticked, a ticked user and no customer, the result is [b, user].
    const ticked = [...others, user, customer].flatMap((one) => (one && isTicked(one) ? one : []));
    void sendReport(siteId, kind, { addresses: ticked.map(({ email }) => email), document });
  }

  return (
    <div className="tvx-site-reports__send">
      <Button disabled={!document} onClick={() => send('devices')}>
        {translate('REPORTS.SEND_DEVICES')}
      </Button>
      <Button variant="positive" disabled={!document || !recipients} onClick={() => send('custom')}>
        {translate('REPORTS.SEND')}
      </Button>
    </div>
  );
}

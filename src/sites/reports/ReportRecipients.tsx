/*
 * Draws the card with the addresses a site's report can go to: a tick for each, a delete button
 * where removal is possible, and a button that adds one. The caller owns the ticks, reading them
 * through `isTicked` and changing them through `onTick`, so one card serves both formats. The
 * addresses come from the answer of `reportRecipients(siteId)`, which `splitRecipients` divides
 * into customer, user and others. A row sends its tick through `useWrite`, while adding and
 * removing are left to `addRecipient` and `removeRecipient`.
 */
import { useId } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { addRecipient } from './addRecipient';
import { removeRecipient } from './removeRecipient';
import type { ReportRecipient } from './reportHandlers';
import { translate } from './reports.texts';
import { reportRecipients } from './reportsService';
import { fixedAddresses, MOST_OTHERS, splitRecipients } from './splitRecipients';
import './ReportRecipients.css';

interface ReportRecipientsProps {
  siteId: number;
  isTicked: (recipient: ReportRecipient) => boolean;
  onTick: (address: string, isOn: boolean) => Promise<unknown>;
  /**
   * Does not change which ticks are shown. It is only handed on when an address is added or
   * removed.
   */
  isPeriodic?: boolean;
}

/** Both kinds of report share the addresses; each has its own ticks. */
export function ReportRecipients({
  siteId,
  isTicked,
  onTick,
  isPeriodic = false,
}: ReportRecipientsProps) {
  const reply = useAnswer(reportRecipients(siteId));
  // The hint decides more than the text: a row with one (customer or user) gets no `onRemove` and
  // so no delete button.
  const row = (recipient: ReportRecipient, hint?: string) => (
    <RecipientRow
      key={recipient.email}
      address={recipient.email}
      hint={hint}
      isTicked={isTicked(recipient)}
      onTick={onTick}
      onRemove={hint ? undefined : () => void removeRecipient(siteId, recipient.email, isPeriodic)}
    />
  );

  // Split here as well as inside `Loaded`, because the title with its count is drawn outside it.
  // Without an answer the count stays undefined instead of showing 0.
  const split = reply.answer && splitRecipients(reply.answer, siteId);
  // A missing customer or user is dropped before counting: a customer, no user and two others give
  // 3.
  const count = split && [split.customer, split.user, ...split.others].filter(Boolean).length;
  return (
    <TitledCard title={translate('CUSTOM_REPORTS.RECIPIENTS')} count={count}>
      <Loaded reply={reply}>
        {(recipients) => {
          const { customer, user, others } = splitRecipients(recipients, siteId);
          // Customer and user don't use up the limit; only the others are counted against
          // `MOST_OTHERS`.
          const isFull = others.length >= MOST_OTHERS;
          return (
            <>
              <ul>
                {customer && row(customer, translate('CUSTOM_REPORTS.CUSTOMER'))}
                {user && row(user, translate('CUSTOM_REPORTS.YOU'))}
                {others.map((other) => row(other))}
              </ul>
              <div className="tvx-add-recipient">
                <Button
                  width="grow"
                  leftIcon={<SvgIcon iconName="plus" size={2} />}
                  disabled={isFull}
                  aria-describedby={isFull ? 'tvx-recipients-full' : undefined}
                  onClick={() =>
                    addRecipient({
                      siteId,
                      known: [...recipients.map(({ email }) => email), ...fixedAddresses(siteId)],
                      isPeriodic,
                      onTick,
                    })
                  }
                >
                  {translate('CUSTOM_REPORTS.ADD_RECIPIENT')}
                </Button>
                {isFull && (
                  <small id="tvx-recipients-full">
                    {translate('CUSTOM_REPORTS.ADDITIONAL_RECIPIENTS_LIMIT_REACHED', {
                      count: others.length,
                      most: MOST_OTHERS,
                    })}
                  </small>
                )}
              </div>
            </>
          );
        }}
      </Loaded>
    </TitledCard>
  );
}

interface RecipientRowProps {
  address: string;
  hint: string | undefined;
  isTicked: boolean;
  onTick: ReportRecipientsProps['onTick'];
  /**
   * Undefined for a row that has to stay; the delete button is then left out.
   */
  onRemove: (() => void) | undefined;
}

function RecipientRow({ address, hint, isTicked, onTick, onRemove }: RecipientRowProps) {
  const id = useId();
  // `wanted` goes before the caller's `isTicked` when the box is drawn. The `??` there matters: a
  // wanted `false` has to show as unticked, where `||` would fall back to the old tick.
  const { run, isBusy, wanted } = useWrite((isOn: boolean) => onTick(address, isOn), {
    failed: 'CUSTOM_REPORTS.NOT_TICKED',
  });
  return (
    <CardRow
      name={<label htmlFor={id}>{address}</label>}
      hint={hint}
      mark={
        <Checkbox
          id={id}
          checked={wanted ?? isTicked}
          loading={isBusy}
          onChange={({ target }) => void run(target.checked)}
        />
      }
    >
      {onRemove && (
        <Button
          type="navigation"
          height="small"
          aria-label={translate('CUSTOM_REPORTS.REMOVE_WHOM', { user: address })}
          onClick={onRemove}
        >
          <SvgIcon iconName="delete" size={2} />
        </Button>
      )}
    </CardRow>
  );
}

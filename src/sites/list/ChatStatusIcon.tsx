/*
 * Draws at most one sign for the support chat of a site, read live from the store. Three facts can
 * hold together, so they have a rank: pending first, then waiting for the operator, then waiting
 * for the customer.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../sites.texts';
import './ChatStatusIcon.css';

const {
  selectHasPendingChatById: isPending,
  selectHasWaitingOperatorChatById: waitsForOperator,
  selectHasWaitingCustomerChatById: waitsForCustomer,
} = agentsSelectors;

/** Where the support chat about a site stands; it blinks as long as somebody waits for us. */
export function ChatStatusIcon({ siteId, className }: { siteId: number; className?: string }) {
  // Anything but true, such as a missing value, counts as no. The selectors thus give plain
  // booleans, and the icon is drawn again only when one of them flips.
  const holds = (fact: typeof isPending) => (state: RootState) => fact(state, siteId) === true;
  // All three are read before the first return, as hooks must run in the same order on every
  // drawing.
  const hasPendingChat = useSelector(holds(isPending));
  const hasWaitingOperator = useSelector(holds(waitsForOperator));
  const hasWaitingCustomer = useSelector(holds(waitsForCustomer));

  if (hasPendingChat) {
    return (
      <span
        data-testid="icon-pending-chat"
        className={classNames('tvx-chat-status tvx-chat-status--pending', className)}
      >
        <SvgIcon
          iconName="chat2"
          size="very-small"
          color="white"
          aria-label={translate('SITES.CHAT_PENDING')}
        />
      </span>
    );
  }
  if (!hasWaitingOperator && !hasWaitingCustomer) return null;
  // If both sides wait, the operator wins: label, test id and blinking all follow
  // `hasWaitingOperator`, and must be changed together.
  const words = hasWaitingOperator
    ? translate('SITES.CHAT_WAITS_FOR_OPERATOR')
    : translate('SITES.CHAT_WAITS_FOR_CUSTOMER');
  return (
    <span
      data-testid={`icon-waiting-${hasWaitingOperator ? 'operator' : 'customer'}-chat`}
      className={classNames(
        'tvx-chat-status',
        hasWaitingOperator && 'tvx-chat-status--blinking',
        className,
      )}
    >
      <SvgIcon iconName="chat-double" size="extra-small" color="white" aria-label={words} />
      {hasWaitingOperator && <SvgIcon iconName="circle-filled" color="light-blue" />}
    </span>
  );
}

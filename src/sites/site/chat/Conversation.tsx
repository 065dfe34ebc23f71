/*
 * Shows the messages about a site under headings for their days, and below them whose turn it is
 * and the field to write in. Conversation and connection are read live, so a new message or a lost
 * line redraws it. A message that was refused can be handed to say again from its own entry. Where
 * people only read along, a sentence takes the place of status, action and field.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { Placeholder } from '@/kit/Placeholder';
import { dateText, formatInTimezone, now } from '@/platform/dates';
import { useLive } from '@/platform/live';
import type { Zone } from '@/platform/timeZones';
import { translate } from './chat.texts';
import type { ChatMessage } from './chatMessages';
import { conversationAbout } from './conversations';
import { MessageField } from './MessageField';
import { ownName } from './ownName';
import { isConnected } from './supportLine';
import { say } from './talk';
import './Conversation.css';

interface ConversationProps {
  siteId: number;
  zone: Zone;
  /** Beside the word about who has to answer next. */
  action?: ReactNode;
}

/** What was said about a site, and the field to go on. */
export function Conversation({ siteId, zone, action }: ConversationProps) {
  const conversation = useLive(() => conversationAbout(siteId));
  const isOnline = useLive(isConnected);
  const log = useRef<HTMLDivElement>(null);
  // Undefined while there is no conversation. The effect below hangs on this number and not on the
  // messages, so a message that merely changes from sending to sent does not move the log.
  const count = conversation?.messages.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever something was said
  useEffect(() => {
    log.current?.scrollTo({ top: 0 });
  }, [count]);
  // Stands after the hooks, since React needs the same hooks in the same order at each rendering.
  if (!conversation) return null;
  const { messages, isReadOnly, status } = conversation;
  // Days are counted in the zone of the site, so the same message may stand under another date
  // than the reader's own clock would give.
  const dayOf = (timestamp: number) => dateText(timestamp, zone);
  return (
    <>
      <div ref={log} className="tvx-conversation" role="log" aria-label={translate('CHAT.TITLE')}>
        <div className="tvx-conversation__said">
          {messages.length === 0 && (
            <Placeholder
              iconName="chat-double"
              title={translate(isReadOnly ? 'CHAT.NOTHING_SAID' : 'CHAT.EMPTY')}
              hint={!isReadOnly && translate('CHAT.EMPTY_HINT')}
            />
          )}
          {messages.map((message, index) => {
            const day = dayOf(message.timestamp);
            const before = messages[index - 1];
            // A heading comes where the day differs from that of the message before. Messages of
            // 4, 5 and 5 March get headings at the first and the second. This relies on the
            // messages being in order of time: a day that came up again later would get a second
            // heading.
            const isFirst = !before || dayOf(before.timestamp) !== day;
            return (
              <div key={message.id} className="tvx-conversation__entry">
                {isFirst && <h3>{day === dayOf(now()) ? translate('CHAT.TODAY') : day}</h3>}
                <Message
                  message={message}
                  time={formatInTimezone(message.timestamp, zone, 'hh:mm A')}
                  onSendAgain={() => say(siteId, message)}
                />
              </div>
            );
          })}
        </div>
      </div>
      <footer className="tvx-conversation__end">
        {isReadOnly ? (
          <p>{translate('CHAT.READ_ONLY')}</p>
        ) : (
          <>
            <div className="tvx-conversation__status">
              <span
                role="status"
                className={classNames(status === 'WAITING_CUSTOMER' && 'tvx-conversation__turn')}
              >
                {isOnline ? statusText(status, messages) : translate('CHAT.STATUS.DISCONNECTED')}
              </span>
              {status !== 'NO_CHAT' && action}
            </div>
            <MessageField siteId={siteId} />
          </>
        )}
      </footer>
    </>
  );
}

/**
 * The known states come first. With any other status, such as NO_CHAT, the messages decide: if
 * something was said the matter counts as solved, and if nothing was said there is no text at all.
 */
function statusText(status: string, messages: readonly ChatMessage[]): string {
  if (status === 'PENDING') return translate('CHAT.STATUS.PENDING');
  if (status === 'WAITING_OPERATOR') return translate('CHAT.STATUS.WAITING_OPERATOR');
  if (status === 'WAITING_CUSTOMER') return translate('CHAT.STATUS.WAITING_CUSTOMER');
  return messages.length > 0 ? translate('CHAT.STATUS.SOLVED') : '';
}

interface MessageProps {
  /**
   * Its state decides the last line: REFUSED offers another attempt, any other state reads as
   * being sent, and none at all shows the time.
   */
  message: ChatMessage;
  time: string;
  /**
   * Conversation passes the same message on again, with the id it already has, instead of making a
   * new one.
   */
  onSendAgain: () => void;
}

/**
 * Side and name are decided separately. Whatever does not come from an operator stands on the own
 * side, but the name is left out only if it equals ownName(), so a colleague's message is on the
 * own side with a name above it.
 */
function Message({ message, time, onSendAgain }: MessageProps) {
  const { is_operator, user, text, state } = message;
  return (
    <div className={classNames('tvx-message-said', !is_operator && 'tvx-message-said--own')}>
      {user !== ownName() && <small>{user}</small>}
      <p>{text}</p>
      {state === 'REFUSED' ? (
        <small role="alert" className="tvx-message-said__refused">
          {translate('CHAT.NOT_SENT')}
          <Button type="navigation" height="small" variant="positive" onClick={onSendAgain}>
            {translate('CHAT.SEND_AGAIN')}
          </Button>
        </small>
      ) : (
        <small>{state ? translate('CHAT.SENDING') : <time>{time}</time>}</small>
      )}
    </div>
  );
}

/*
 * Holds the chat's English texts by key. The type of that object is merged into the platform's
 * `Texts`, so adding or removing a key here changes what is declared there.
 */
import { withTexts } from '@/platform/texts';

type ChatTexts = typeof chatTexts;
declare module '@/platform/texts' {
  interface Texts extends ChatTexts {}
}

export const chatTexts = {
  'CHAT.TITLE': 'Support chat',
  'CHAT.EMPTY': 'What is the matter?',
  'CHAT.EMPTY_HINT': 'Support sees which site you write about. The chat starts with your message.',
  'CHAT.NOTHING_SAID': 'Nothing has been said about this site yet',
  'CHAT.TODAY': 'Today',
  'CHAT.SENDING': 'Sending',
  'CHAT.NOT_SENT': 'Not sent',
  'CHAT.SEND_AGAIN': 'Send again',
  'CHAT.WRITE': 'Write a message',
  'CHAT.SEND': 'Send',
  'CHAT.STATUS.PENDING': 'Somebody will be with you soon',
  'CHAT.STATUS.WAITING_OPERATOR': 'Support has read it and will answer',
  'CHAT.STATUS.WAITING_CUSTOMER': 'Support waits for your answer',
  'CHAT.STATUS.SOLVED': 'Solved. A new message opens it again.',
  'CHAT.STATUS.DISCONNECTED': 'No connection. What you write is sent as soon as it is back.',
  'CHAT.READ_ONLY': 'This site belongs to somebody else: you can read along.',
  'CHAT.SOLVED': 'Solved',
  'CHAT.SOLVED_CLOSE': 'Solved, close chat',
  'CHAT.NOT_SOLVED': 'The chat is still open',
  'CHAT.PUT_ASIDE': 'Put the chat aside',
  'CHAT.LEAVE': 'Leave the chat',
};

/**
 * Runs as the module loads. `useResolving` imports the module without taking anything from it: it
 * hands over the key 'CHAT.NOT_SOLVED' and never calls `translate` itself.
 */
export const translate = withTexts(chatTexts);

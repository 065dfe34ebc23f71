/*
 * Checks as a table how a notification is sorted into a chat, an alert or nothing, by platform,
 * edition and content.
 */
import { afterEach, expect, it } from 'vitest';
import type { PushNotification } from '@/platform/nativeBridge';
import { settings } from '@/platform/settings';
import { readNotification } from './readNotification';

const chat = { agent_id: 5, message_type: 'CHAT' };
const forOperator = { agent_id: 5, message_type: 'CHAT_FOR_OPERATOR' };
/**
 * Android nests the details under custom, while the iOS rows put them straight into
 * additionalData.
 */
const custom = (thing: object): PushNotification => ({
  message: 'Hi',
  additionalData: { foreground: 1, custom: thing },
});

afterEach(() => {
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});

// Cobalt has no chat, so its chat message counts as an alert: with the title 'New' it is shown,
// and without one Android drops it. On iOS a missing title is fine, but a missing message is not.
it.each([
  ['ANDROID', 'tarvex', custom(forOperator), { about: 'CHAT', agent_id: 5, foreground: true }],
  ['IOS', 'saffron', { message: 'Hi', additionalData: chat }, { about: 'CHAT', foreground: false }],
  ['IOS', 'tarvex', { message: 'Hi', additionalData: forOperator }, { about: 'ALERT', siteId: 5 }],
  ['ANDROID', 'cobalt', { ...custom(chat), title: 'New' }, { about: 'ALERT', title: 'New' }],
  ['ANDROID', 'cobalt', custom(chat), undefined],
  ['ANDROID', 'tarvex', custom({ message_type: 'CHAT' }), undefined],
  ['ANDROID', 'tarvex', { title: 'New', message: 'Hi' }, { about: 'ALERT', message: 'Hi' }],
  ['IOS', 'tarvex', { message: 'Hi' }, { about: 'ALERT', siteId: undefined }],
  ['IOS', 'tarvex', { title: 'New' }, undefined],
] as const)('on %s in the edition %s', (platform, edition, notification, expected) => {
  settings.APPLICATION_IDENTIFIER = edition;
  const read = readNotification(notification, platform);
  // Expected objects name only the fields that matter to their row; others may be there too.
  if (expected) expect(read).toMatchObject(expected);
  else expect(read).toBeUndefined();
});

/*
 * Checks which activities are listed, how many, and that only paused alerts get a readable date.
 */
import { expect, it } from 'vitest';
import type { Activity } from './activityLog';
import { generateActivityList } from './generateActivityList';

const activity = (activity_type: string, wake_up_timestamp?: number) =>
  ({ activity_type, content: { wake_up_timestamp } }) as Activity;

it('lists the latest of the known kinds, and until when alerts are paused', () => {
  // The log counts in seconds, Date.parse in milliseconds.
  const wakeUp = Date.parse('2024-03-05T13:30:00Z') / 1000;
  const known = [
    activity('agent_alert_level', wakeUp),
    activity('agent_alert_level', 0),
    activity('unheard_of'),
    activity('note', wakeUp),
  ];
  // Of 103 activities the unknown one is dropped and 102 remain, so the limit of 50 is really
  // reached. The note keeps its wake-up time without a date.
  const list = generateActivityList([...known, ...Array(99).fill(activity('note'))], 'Europe/Rome');
  expect(list).toHaveLength(50);
  expect(list.slice(0, 3)).toEqual([
    {
      activity_type: 'agent_alert_level',
      content: { wake_up_timestamp: wakeUp, wake_up_date: '2024 Mar 05 at 02:30 PM (CET)' },
    },
    known[1],
    known[3],
  ]);
});

import { expect, it } from 'vitest';
import { changesAmong, withLatest } from './historyPoints';

const point = (minute: number, value: string | number) => ({
  timestamp: new Date(minute * 60_000).toISOString(),
  value,
});

it('tells each change once, though the screen reads numbers and the service writes texts', () => {
  const kept = [point(30, '39'), point(20, '39'), point(10, '43')];
  const changes = (value: number) =>
    changesAmong(withLatest(kept, value, point(40, value).timestamp));
  expect(changes(39)).toEqual([point(20, '39'), point(10, '43')]);
  expect(changes(41)).toEqual([point(40, 41), point(20, '39'), point(10, '43')]);
});

/*
 * Draws the bar afresh before each test and works it as a person would, by the accessible names of
 * buttons and radios. The two callbacks are mocks shared by the tests, so their calls are cleared
 * afterwards; the report that the bar makes on mounting is therefore the first call in each test.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '../../../tests/support/sampleSession';
import { DeviceListOptionsBar } from './DeviceListOptionsBar';

const person = userEvent.setup();
const onOptionsChange = vi.fn();
const setActiveCategory = vi.fn();
const categories = [{ name: 'All Devices' }, { name: 'Important' }];

beforeEach(() => {
  render(
    <DeviceListOptionsBar
      activeCategory={undefined}
      allCategories={categories}
      setActiveCategory={setActiveCategory}
      onOptionsChange={onOptionsChange}
    />,
  );
});
afterEach(() => {
  cleanup();
  vi.clearAllMocks();
});

const press = (name: string) => person.click(screen.getByRole('button', { name }));
const choose = (name: string) => person.click(screen.getByRole('radio', { name }));
/**
 * Boils the latest report down to two property names and the direction. Without a call there is
 * nothing to take apart, and this throws.
 */
const lastOrder = () => {
  const [{ sortBy, groupBy, reversed }] = onOptionsChange.mock.lastCall ?? [];
  return [sortBy.property, groupBy.property, reversed];
};

it('changes the order only once the choice is confirmed', async () => {
  expect(onOptionsChange).toHaveBeenCalledOnce();
  expect(lastOrder()).toEqual(['name', false, false]);

  await press('Name');
  await choose('IP address');
  await press('Reverse the order');
  await person.keyboard('{Escape}');
  // Both the radio and the direction were changed, yet Escape drops them.
  expect(onOptionsChange).toHaveBeenCalledOnce();

  await press('Name');
  expect(screen.getByRole('radio', { name: 'Name' })).toHaveProperty('checked', true);
  await press('Reverse the order');
  await press('Done');
  expect(lastOrder()).toEqual(['name', false, true]);

  await press('No group');
  await choose('Make');
  await press('Done');
  expect(lastOrder()).toEqual(['name', 'enriched_vendor.name', true]);
  // One call on mounting, one for the direction, one for the group.
  expect(onOptionsChange).toHaveBeenCalledTimes(3);
});

it('leaves the category to its host', async () => {
  await press('All Devices');
  await choose('Important');
  await press('Done');
  // Compared by identity: the host gets back its own object, not a copy.
  expect(setActiveCategory.mock.calls[0]?.[0]).toBe(categories[1]);
  expect(onOptionsChange).toHaveBeenCalledOnce();
});

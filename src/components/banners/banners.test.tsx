/*
 * Checks both kinds of banners, from the call on a service to what stands in the DOM, with fake
 * timers in place of waiting. The list of message banners lives in a module and outlasts a test,
 * so the cleanup after each test has to empty it. Most expectations sit shortly before and after a
 * moment at which a timer is due, so changed delays in the services show up here.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { tellRefusal } from '@/api/write';
import '@/kit/kit.texts';
import { Popup } from '@/kit/layers/Popup';
import { registerServices } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { MessageBannerList } from './MessageBannerList';
import { messageBannerListService } from './messageBannerListService';
import { NotificationBanner } from './NotificationBanner';
import { notificationBannerService } from './notificationBannerService';

const { pushMessage } = messageBannerListService;

beforeEach(() => void vi.useFakeTimers());
// The order matters. Unmounting comes first; ending the session then removes the banners still
// listed, since each listens for its abort. Timers left over run while they are still fake, so
// none reaches the next test.
afterEach(() => {
  cleanup();
  sessionLifetime.end();
  vi.runAllTimers();
  vi.useRealTimers();
});

/**
 * Wrapped in act so that React has applied the updates before the next expectation. Passing 0 is
 * enough to have a change drawn.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));
/**
 * Reads the text as it is shown: a title with tags in it is expected to keep them as plain
 * characters.
 */
const titles = () => screen.queryAllByTestId('message-banner-title').map((one) => one.textContent);

it('takes message banners away by themselves, in the order in which their time is up', () => {
  render(<MessageBannerList />);
  pushMessage({ title: 'Until closed', timeout: 0 });
  pushMessage({ title: '<b>Saved</b>' });
  const takeAway = pushMessage({ title: 'Taken away' });
  pass(0);
  expect(titles()).toEqual(['Until closed', '<b>Saved</b>', 'Taken away']);
  takeAway();
  // The second call finds the banner no longer listed and must leave the others alone; an
  // unchecked index of -1 would make splice drop the last one.
  takeAway();
  pass(2900);
  expect(titles()).toEqual(['Until closed', '<b>Saved</b>']);
  pass(200);
  expect(titles()).toEqual(['Until closed']);
  // A banner with timeout 0 has no timer, but it still goes with the session.
  sessionLifetime.end();
  pass(0);
  expect(titles()).toEqual([]);
});

// Counted from the push: the pointer comes at 100 and leaves at 10100, and the lock is released a
// second later, at 11100. The banner looks again every 1000 from 3000 on, so it is still locked at
// 11000 and goes at 12000. The checks stand at 11000 and 12200.
it('keeps a message banner while the pointer rests on it', () => {
  render(<MessageBannerList />);
  pushMessage({ title: 'Saved' });
  pass(100);
  fireEvent.mouseEnter(screen.getByRole('listitem'));
  pass(10_000);
  fireEvent.mouseLeave(screen.getByRole('listitem'));
  pass(900);
  expect(titles()).toEqual(['Saved']);
  pass(1200);
  expect(titles()).toEqual([]);
});

it('tells once that a person has closed a message banner', () => {
  const onCloseButton = vi.fn();
  render(<MessageBannerList />);
  pushMessage({ title: 'Saved', onCloseButton });
  pushMessage({ title: 'Sent', timeout: 0 });
  pass(0);
  fireEvent.click(screen.getAllByRole('button', { name: 'Close' })[0] as HTMLElement);
  // Long enough for the timer of the closed banner to run out, which must neither call
  // onCloseButton again nor take away the other banner.
  pass(5000);
  expect(titles()).toEqual(['Sent']);
  expect(onCloseButton).toHaveBeenCalledOnce();
});

it('a refusal that comes again is read once, and one of many things until it is closed', () => {
  registerServices({ messageBannerListService: () => messageBannerListService });
  render(<MessageBannerList />);
  tellRefusal('Not saved', 'The service does not answer');
  pass(5000);
  tellRefusal('Not saved', 'The service does not answer');
  tellRefusal('3 not deleted', 'Lamp 1, Lamp 2, Lamp 3', { stays: true });
  // The repeated refusal was told at 5000, so this is 16000 after the first. It has to be listed
  // once and still stand 11 seconds after its repetition, yet be gone at 13.
  pass(11_000);
  expect(titles()).toEqual(['Not saved', '3 not deleted']);
  pass(2000);
  expect(titles()).toEqual(['3 not deleted']);
});

it('a refusal that comes while people look at another tab is still there when they are back', () => {
  registerServices({ messageBannerListService: () => messageBannerListService });
  render(<MessageBannerList />);
  const isHidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  tellRefusal('Not saved', 'The service does not answer');
  // A minute hidden and another one visible again: the time to read may not run out in either.
  pass(60_000);
  isHidden.mockRestore();
  pass(60_000);
  expect(titles()).toEqual(['Not saved']);
});

it('tells within reach of people while a popup stands over the page', () => {
  const popup = (show: boolean) => (
    <>
      <MessageBannerList />
      <Popup.Alert show={show} onCloseClick={() => {}} title="Restarting" />
    </>
  );
  const { rerender } = render(popup(false));
  pushMessage({ title: 'Saved', timeout: 0 });
  pass(0);
  // The banner is already on the page when the popup opens, so it has to move into the dialog and
  // back out again afterwards.
  rerender(popup(true));
  const dialog = screen.getByRole('alertdialog');
  expect(dialog.contains(screen.getByText('Saved'))).toBe(true);
  rerender(popup(false));
  expect(dialog.contains(screen.getByText('Saved'))).toBe(false);
});

/**
 * Goes by the class, since a banner stays in the DOM while it waits to come in and while it
 * leaves.
 */
const visible = () =>
  screen
    .queryAllByTestId('message-banner')
    .filter((banner) => banner.classList.contains('tvx-notification--visible'))
    .map((banner) => banner.textContent);

it('lets a newer notification take the place of the older one', () => {
  render(<NotificationBanner />);
  notificationBannerService.show({ message: 'First' });
  // An empty message is ignored altogether: it neither shows a strip nor pushes the first one out.
  notificationBannerService.show({ message: '' });
  pass(1000);
  expect(visible()).toEqual(['First']);
  // Raised at 1000, it comes in at 1500, hides the first at 1800, leaves at 5500 and is removed at
  // 5800. The checks below stand at 1600, 1900, 5400, 5600 and 5900.
  notificationBannerService.show({ message: 'Second' });
  pass(600);
  expect(visible()).toEqual(['First', 'Second']);
  pass(300);
  expect(visible()).toEqual(['Second']);
  // The older one's time is up now, the newer one's is not.
  pass(3500);
  expect(visible()).toEqual(['Second']);
  pass(200);
  expect(visible()).toEqual([]);
  pass(300);
  expect(screen.queryByTestId('message-banner')).toBeNull();
});

it('shows what a tapped notification raises itself', () => {
  render(<NotificationBanner />);
  const callback = () => notificationBannerService.show({ message: 'Second' });
  notificationBannerService.show({ message: 'First', callback });
  pass(600);
  fireEvent.click(screen.getByRole('button', { name: 'First' }));
  // Removal of the tapped banner falls due after 300 and may take that one alone; the new one
  // comes in at 500.
  pass(600);
  expect(visible()).toEqual(['Second']);
});

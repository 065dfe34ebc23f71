/*
 * Shows the service's banners as a list in a popover and wires the hover, focus and close button
 * of each back to the service. The pointer or the focus on a banner locks it by its _id, and
 * leaving it gives the lock back a second later. The service's own array is the state that both
 * sides share, and closing a banner removes it there.
 */
import { showAboveLayers } from '@/kit/layers/showAboveLayers';
import { after, sessionLifetime } from '@/platform/lifetime';
import { useLive } from '@/platform/live';
import { messageBannerListService, type ShownMessageBanner } from './messageBannerListService';
import { TvxMessageBanner } from './TvxMessageBanner';
import './TvxMessageBannerList.css';

const { messageBannerList, lockMessage, unlockMessage } = messageBannerListService;

/**
 * The copy keeps what a render was given apart from the shared array, which close changes in
 * place.
 */
const readList = (): ShownMessageBanner[] => [...messageBannerList];

/** The message banners that are shown. Stands once, in the application's frame. */
export function TvxMessageBannerList() {
  const banners = useLive(readList);
  return (
    <div role="status">
      {banners.length > 0 && (
        <ul ref={showAboveLayers} popover="manual" className="tvx-message-banners">
          {banners.map(({ _id, ...banner }) => (
            <li
              key={_id}
              onMouseEnter={() => lockMessage(_id)}
              onMouseLeave={() => unlockLater(_id)}
              // Somebody who works by keyboard needs the time as well.
              onFocus={() => lockMessage(_id)}
              onBlur={() => unlockLater(_id)}
            >
              <TvxMessageBanner {...banner} onCloseButton={() => close(_id)} />
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}

function unlockLater(id: number): void {
  after(1000, () => unlockMessage(id), sessionLifetime.signal);
}

/**
 * The banner leaves the array before its callback runs, so the callback finds it gone. A second
 * close of the same id gets -1, removes nothing and calls nothing.
 */
function close(id: number): void {
  const place = messageBannerList.findIndex(({ _id }) => _id === id);
  const [banner] = place >= 0 ? messageBannerList.splice(place, 1) : [];
  banner?.onCloseButton?.();
}

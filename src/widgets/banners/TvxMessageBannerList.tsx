import { showAboveLayers } from '@/kit/layers/showAboveLayers';
import { after, sessionLifetime } from '@/platform/lifetime';
import { useLive } from '@/platform/live';
import { messageBannerListService, type ShownMessageBanner } from './messageBannerListService';
import { TvxMessageBanner } from './TvxMessageBanner';
import './TvxMessageBannerList.css';

const { messageBannerList, lockMessage, unlockMessage } = messageBannerListService;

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
              onMouseLeave={() => after(1000, () => unlockMessage(_id), sessionLifetime.signal)}
            >
              <TvxMessageBanner {...banner} onCloseButton={() => close(_id)} />
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}

function close(id: number): void {
  const place = messageBannerList.findIndex(({ _id }) => _id === id);
  const [banner] = place >= 0 ? messageBannerList.splice(place, 1) : [];
  banner?.onCloseButton?.();
}

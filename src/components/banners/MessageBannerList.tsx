import { useEffect, useState } from 'react';
import { Notices } from '@/kit/layers/Notices';
import { runAfter, sessionLifetime } from '@/platform/lifetime';
import { useLive } from '@/platform/live';
import { TvxMessageBanner } from '../classic/banners/TvxMessageBanner';
import { messageBannerListService, type ShownMessageBanner } from './messageBannerListService';

const { messageBannerList, lockMessage, unlockMessage } = messageBannerListService;

const readList = (): ShownMessageBanner[] => [...messageBannerList];

/** The message banners that are shown. Stands once, in the application's frame. */
export function MessageBannerList() {
  const banners = useLive(readList);
  return (
    <Notices>
      {banners.length > 0 && (
        <ul>
          {banners.map((banner) => (
            <ListedBanner key={banner._id} {...banner} />
          ))}
        </ul>
      )}
    </Notices>
  );
}

/** Stays while the pointer or the focus rests on it, and a second longer. */
function ListedBanner({ _id, ...banner }: ShownMessageBanner) {
  const [isRead, setRead] = useState(false);
  useEffect(() => {
    if (!isRead) return;
    lockMessage(_id);
    // Also when it moves into another dialog, where nobody tells that the pointer has left.
    return () => runAfter(1000, () => unlockMessage(_id), sessionLifetime.signal);
  }, [isRead, _id]);

  const read = () => setRead(true);
  const leave = () => setRead(false);
  return (
    <li onMouseEnter={read} onMouseLeave={leave} onFocus={read} onBlur={leave}>
      <TvxMessageBanner {...banner} onCloseButton={() => close(_id)} />
    </li>
  );
}

function close(id: number): void {
  const place = messageBannerList.findIndex(({ _id }) => _id === id);
  const [banner] = place >= 0 ? messageBannerList.splice(place, 1) : [];
  banner?.onCloseButton?.();
}

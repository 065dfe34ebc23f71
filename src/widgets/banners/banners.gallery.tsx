/*
 * Describes a gallery entry with two examples. One draws two message banners straight from props,
 * without touching a service. The other has buttons that hand news to the two services, with the
 * components that display it mounted beside them.
 */
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { TvxButton } from '../TvxButton';
import { MessageBannerList } from './MessageBannerList';
import { messageBannerListService } from './messageBannerListService';
import { NotificationBanner } from './NotificationBanner';
import { notificationBannerService } from './notificationBannerService';
import { TvxMessageBanner } from './TvxMessageBanner';

export const entry: GalleryEntry = {
  name: 'Classic banners',
  use: 'Raised by services, wherever the person is. A screen that knows its place for the news shows a message banner.',
  examples: { 'One banner': Banners, 'As they come': Raised },
  isDrawnOnce: true,
};

/**
 * The first banner has just a title and a message, the second adds the negative type, both buttons
 * and the offer of support, so the plainest and a full one stand together.
 */
function Banners() {
  return (
    <div className="gallery-stack" style={{ maxWidth: 380 }}>
      <TvxMessageBanner title="Channel created" message="No alert uses it yet." />
      <TvxMessageBanner
        bannerType="negative"
        title="The alert was switched off"
        message="Nobody was left to be told: <b>Night shift</b> has no people."
        mainButtonLabel="Add people"
        secondaryButtonLabel="Later"
        showContactSupport
      />
    </div>
  );
}

/**
 * No state or props join the buttons to what is mounted below them: a press speaks to the service
 * alone.
 */
function Raised() {
  return (
    <div className="gallery-row">
      <TvxButton
        label="Message"
        onClick={() =>
          messageBannerListService.pushMessage({
            title: 'Channel created',
            message: 'No alert uses it yet.',
          })
        }
      />
      <TvxButton
        label="Notification"
        onClick={() =>
          notificationBannerService.show({ message: 'Riverside Office is back online' })
        }
      />
      <MessageBannerList />
      <NotificationBanner />
    </div>
  );
}

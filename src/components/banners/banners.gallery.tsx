/*
 * Shows the classic banners in four gallery examples. Two of them draw banners directly from fixed
 * props; the other two have buttons that go through the real services, with the listening
 * components placed beside them. What those buttons raise therefore takes the same path as in the
 * application, timers included.
 */
import { inject } from '@/platform/injector';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { InformativeBanner } from '../classic/banners/InformativeBanner';
import { InformativeBar } from '../classic/banners/InformativeBar';
import { TvxMessageBanner } from '../classic/banners/TvxMessageBanner';
import { TvxButton } from '../classic/TvxButton';
import { ElectronUpdateBanner } from './ElectronUpdateBanner';
import { MessageBannerList } from './MessageBannerList';
import { messageBannerListService } from './messageBannerListService';
import { NotificationBanner } from './NotificationBanner';
import { notificationBannerService } from './notificationBannerService';

/**
 * The keys of the examples are their captions, and the values are the components themselves, not
 * drawn elements. They are function declarations, which are hoisted, so they can be named here
 * before they are written.
 */
export const entry: GalleryEntry = {
  name: 'Classic banners',
  use: 'Raised by services, wherever the person is. A screen that knows its place for the news shows a message banner.',
  examples: {
    'One banner': Banners,
    'As they come': Raised,
    'What is particular to a screen': Informative,
    'News of the desktop shell': Updates,
  },
  isDrawnOnce: true,
};

/**
 * The first banner has the least that is useful, a title and a message; the second adds the
 * negative type, both buttons and the contact with support.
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
 * The first InformativeBanner leaves its type out to show the default look, the second sets one.
 */
function Informative() {
  return (
    <div className="gallery-stack" style={{ maxWidth: 560 }}>
      <InformativeBanner
        icon="warning"
        title="The collector is offline"
        subtitle="What you see is what it told last."
      />
      <InformativeBanner
        icon="clock"
        type="WARNING"
        title="A scan is running"
        subtitle="New findings appear by themselves."
      />
      <InformativeBar type="WYRESTORM" />
    </div>
  );
}

/**
 * Each button sends one piece of news under its own name, and ElectronUpdateBanner stands in the
 * same row to answer it. The literal tuple keeps the names as exact types instead of plain
 * strings.
 */
function Updates() {
  const { sendEventToApplication } = inject('electronEventService');
  return (
    <div className="gallery-row">
      {(['UPDATE_READY', 'ERROR_UPDATE', 'UPDATE_DONE'] as const).map((news) => (
        <TvxButton key={news} label={news} onClick={() => sendEventToApplication(news)} />
      ))}
      <ElectronUpdateBanner />
    </div>
  );
}

/**
 * The services only pass on or store what is raised, so both drawing components are needed here as
 * well. Pressing Message twice stacks two banners, each with the default 3 seconds; pressing
 * Notification twice lets the second replace the first, and each comes in half a second after its
 * press.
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

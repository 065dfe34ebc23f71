/*
 * Draws the banners held in a store of its own, made by createNotificationBanners, and feeds that
 * store from root scope events. A request runs from the broadcast to the store's show, whose
 * timers flip the flags of a banner; the live read then hands copies to the render, where the
 * flags become class names. The store, the listeners and the timers share one lifetime.
 */
import { useEffect, useMemo } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { Notices } from '@/kit/layers/Notices';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { pressable } from '@/kit/pressable';
import { useLifetime } from '@/platform/lifetime';
import { useLive } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';
import { createNotificationBanners } from './notificationBanners';
import './NotificationBanner.css';

/** Slides in what the notification service is told to show. */
export function NotificationBanner() {
  const lifetime = useLifetime();
  // Kept across renders because the store holds its banners in a closure: a new one each time
  // would lose them.
  const place = useMemo(() => createNotificationBanners(lifetime), [lifetime]);
  const banners = useLive(place.read);
  useEffect(() => {
    rootScope.$on('NotificationBanner:show', place.show, lifetime);
    rootScope.$on('NotificationBanner:closeAll', place.closeAll, lifetime);
  }, [place, lifetime]);

  return (
    <Notices>
      {banners.length > 0 && (
        <div className="tvx-notifications">
          {banners.map(({ id, message, type, callback, visible, hideWithoutAnimation }) => {
            // closeAll has to run first. It drops banners that are not visible yet, so a
            // notification raised by the callback would be lost if the order were reversed.
            const onTap = () => {
              place.closeAll();
              callback?.();
            };
            return (
              <MessageBanner
                key={id}
                variant={type}
                titleText={message}
                titleTextThreshold={Number.POSITIVE_INFINITY}
                className={classNames(
                  'tvx-notification',
                  visible && 'tvx-notification--visible',
                  hideWithoutAnimation && 'tvx-notification--replaced',
                )}
                {...pressable(onTap)}
                onClick={onTap}
              />
            );
          })}
        </div>
      )}
    </Notices>
  );
}

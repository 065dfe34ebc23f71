/*
 * Fills a phone's window with the conversation about the open site, under a header with the way
 * back and a button for a solved matter. Whoever renders it decides through showChat when the
 * conversation replaces the loading box, and learns through closeModal how it was closed.
 */
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { Conversation } from './Conversation';
import { translate } from './chat.texts';
import type { MobileChatProps } from './chatService';
import { conversationAbout } from './conversations';
import { useResolving } from './useResolving';
import './ChatPanel.css';

/** The support chat over the whole window of a phone. */
export function MobileChat({ showChat, readOnly, agentName, closeModal }: MobileChatProps) {
  // Follows the current site instead of taking an id as ChatPanel does. While no site is open the
  // id is 0 and the zone undefined.
  const { siteId, zone } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return { siteId: site?.id ?? 0, zone: site?.timezone };
  });
  // A conversation that is missing counts as NO_CHAT, so there is no button to solve what has not
  // begun.
  const isRunning = useLive(() => (conversationAbout(siteId)?.status ?? 'NO_CHAT') !== 'NO_CHAT');
  // Closes with a reason, whereas the arrow in the header gives none. The button stands in the
  // header here, so Conversation gets no action and does not show a second one.
  const { resolve, isBusy } = useResolving(siteId, () => closeModal('resolveAndClose'));
  return (
    <section className="tvx-chat-panel tvx-chat-panel--phone" aria-label={translate('CHAT.TITLE')}>
      <header>
        <Button
          type="navigation"
          aria-label={translate(readOnly ? 'CHAT.LEAVE' : 'CHAT.PUT_ASIDE')}
          onClick={() => closeModal()}
        >
          <SvgIcon iconName="arrow-back" size={2} />
        </Button>
        <div>
          <h2>{translate('CHAT.TITLE')}</h2>
          <small>{agentName}</small>
        </div>
        {!readOnly && isRunning && (
          <Button
            loading={isBusy}
            leftIcon={<SvgIcon iconName="tick" size={2} />}
            onClick={resolve}
          >
            {translate('CHAT.SOLVED')}
          </Button>
        )}
      </header>
      {showChat ? <Conversation siteId={siteId} zone={zone} /> : <LoadingBox loading />}
    </section>
  );
}

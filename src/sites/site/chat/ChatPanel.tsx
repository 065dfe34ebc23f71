/*
 * Frames a conversation with the name of its site, a button that closes the panel and one that
 * ends the chat as solved. What it shows of the site is read live, while messages and writing are
 * left to Conversation. In a wide window it is a plain aside, in a narrow one the same aside
 * inside a modal layer, and both close through the same function. While mounted it also marks the
 * document body with classes.
 */
import { useEffect } from 'react';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { ModalLayer } from '@/kit/layers/ModalLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { liveChanged, useLive } from '@/platform/live';
import { Conversation } from './Conversation';
import { translate } from './chat.texts';
import { conversationAbout, putAside } from './conversations';
import { endChat, leaveReadOnlyChat } from './endChat';
import { useResolving } from './useResolving';
import './ChatPanel.css';
import './SupportChat.css';

/** The support chat beside the screens of its site; over them where there is no room for both. */
export function ChatPanel({ siteId }: { siteId: number }) {
  const { name, zone, isReadOnly } = useLive(() => {
    const site = inject('agentService').getAgent(siteId);
    // Without a conversation the chat counts as one that people may write in.
    const { isReadOnly = false } = conversationAbout(siteId) ?? {};
    return { name: site?.display_name, zone: site?.timezone, isReadOnly };
  });
  const { resolve, isBusy } = useResolving(siteId, () => void endChat('resolveAndClose'));
  useEffect(() => {
    const { classList } = document.body;
    classList.add('tvx-opened-chat');
    classList.toggle('tvx-read-only-chat', isReadOnly);
    // Runs before the effect repeats as well as on unmounting, so a change of isReadOnly takes
    // both classes away and sets them again, and none outlives the panel.
    return () => classList.remove('tvx-opened-chat', 'tvx-read-only-chat');
  }, [isReadOnly]);
  function close() {
    // A chat that is only read is left for good; one's own is merely put aside and goes on. That
    // is why the button's label depends on the same flag.
    if (isReadOnly) return void leaveReadOnlyChat();
    putAside(siteId);
    // Has to follow putAside, so that components reading through useLive see the conversation as
    // it is now.
    liveChanged();
  }

  const isAlone = useMediaQuery('(max-width: 700px)');
  const panel = (
    <aside
      className={classNames('tvx-chat-panel', isAlone && 'tvx-chat-panel--phone')}
      aria-label={translate('CHAT.TITLE')}
    >
      <header>
        <div>
          <h2>{translate('CHAT.TITLE')}</h2>
          <small>{name}</small>
        </div>
        <Button
          type="navigation"
          aria-label={translate(isReadOnly ? 'CHAT.LEAVE' : 'CHAT.PUT_ASIDE')}
          onClick={close}
        >
          <SvgIcon iconName="close" size={2} />
        </Button>
      </header>
      <Conversation
        siteId={siteId}
        zone={zone}
        action={
          <Button
            type="navigation"
            variant="positive"
            height="small"
            loading={isBusy}
            onClick={resolve}
          >
            {translate('CHAT.SOLVED_CLOSE')}
          </Button>
        }
      />
    </aside>
  );
  if (!isAlone) return panel;
  return (
    <ModalLayer
      show
      className="tvx-support-chat__window"
      aria-label={translate('CHAT.TITLE')}
      onHide={close}
    >
      {panel}
    </ModalLayer>
  );
}

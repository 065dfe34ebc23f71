/*
 * Offers a button that opens the support chat of the current site and stands out when support
 * waits for an answer nobody has looked at. A press goes one of two ways: on a phone useMobileChat
 * runs the chat in a modal layer rendered here, elsewhere openChatInPage takes over. The mark on
 * the button is worked out live from the conversation, or from the list of active chats where
 * there is none.
 */
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { ModalLayer } from '@/kit/layers/ModalLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { isDemo } from '@/platform/demo';
import { inject, injectOptional } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { getActiveChats } from './activeChats';
import { translate as translateChat } from './chat.texts';
import type { ChatService } from './chatService';
import { conversationAbout } from './conversations';
import { isPhone } from './isPhone';
import { openChatInPage } from './openChatInPage';
import { useMobileChat } from './useMobileChat';
import './SupportChat.css';

/** The way to somebody who helps with this site. In the demo nobody would answer. */
export function SupportChat({ siteName }: { siteName: string }) {
  // The service is optional: without it there is no button, and no error either.
  const service = injectOptional('chatService');
  if (!service || isDemo()) return null;
  // The hooks live in a component of their own, because the return above would otherwise skip them
  // in some renderings.
  return <SupportChatButton MobileChat={service.MobileChat} siteName={siteName} />;
}

interface SupportChatButtonProps extends Pick<ChatService, 'MobileChat'> {
  siteName: string;
}

function SupportChatButton({ MobileChat, siteName }: SupportChatButtonProps) {
  const { chat, startMobileChat, closeModal, chatErrorCallbackMobile } = useMobileChat();
  const isAnswered = useLive(isAnsweredUnseen);

  function openChatView() {
    const site = inject('agentService').getCurrentAgent();
    // Comes before activeChat is read, so that the decision below rests on the refreshed chat.
    site?.refreshActiveChat();
    // Only a chat that exists with the status NO_CHAT is read only. Without a site or an active
    // chat the comparison is with undefined, and the chat opens for writing.
    const isReadOnly = site?.activeChat?.status === 'NO_CHAT';
    void (isPhone() ? startMobileChat(isReadOnly) : openChatInPage(isReadOnly));
  }

  return (
    <>
      <Button
        className={classNames('tvx-support-chat', isAnswered && 'tvx-support-chat--answered')}
        aria-description={isAnswered ? translateChat('CHAT.STATUS.WAITING_CUSTOMER') : undefined}
        leftIcon={<SvgIcon iconName="chat2" />}
        onClick={openChatView}
      >
        <span className="tvx-support-chat__name">{translate('SITE.SUPPORT_CHAT')}</span>
      </Button>
      {chat && (
        <ModalLayer
          show={chat.isInSight}
          keepsContent
          className="tvx-support-chat__window"
          aria-label={translate('SITE.SUPPORT_CHAT')}
          onHide={() => closeModal()}
        >
          <MobileChat
            showChat={chat.showChat}
            readOnly={chat.readOnly}
            agentName={siteName}
            closeModal={closeModal}
            chatErrorCallbackMobile={chatErrorCallbackMobile}
          />
        </ModalLayer>
      )}
    </>
  );
}

/** Support has said something about the open site that nobody looks at. */
function isAnsweredUnseen(): boolean {
  const siteId = inject('agentService').getCurrentAgentID() ?? 0;
  const conversation = conversationAbout(siteId);
  // On a phone ChatPlace shows no panel, so a conversation marked as in sight is not taken as seen
  // there.
  const isInSight = conversation?.isInSight === true && !isPhone();
  // Undefined when the site is not in the list, which then counts as not answered.
  const known = getActiveChats().find(({ agent }) => agent.id === siteId)?.status;
  // The conversation's own status goes first and the list only fills in for a missing one: with
  // PENDING in the conversation and WAITING_CUSTOMER in the list, the button stays unmarked.
  return !isInSight && (conversation?.status ?? known) === 'WAITING_CUSTOMER';
}

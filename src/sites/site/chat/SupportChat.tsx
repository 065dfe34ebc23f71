import type { ChatService } from '@/domain/sites/expectedServices';
import { Button } from '@/kit/Button';
import { ModalLayer } from '@/kit/layers/ModalLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject, injectOptional } from '@/platform/injector';
import { isMobile, isTablet } from '@/platform/platformDetector';
import { translate } from '../site.texts';
import { openChatInPage } from './openChatInPage';
import { useMobileChat } from './useMobileChat';
import './SupportChat.css';

const isPhone = () => isMobile() && !isTablet();

/** The way to somebody who helps with this site, in an application that has a chat. */
export function SupportChat({ siteName }: { siteName: string }) {
  const service = injectOptional('chatService');
  return service && <SupportChatButton MobileChat={service.MobileChat} siteName={siteName} />;
}

interface SupportChatButtonProps extends Pick<ChatService, 'MobileChat'> {
  siteName: string;
}

function SupportChatButton({ MobileChat, siteName }: SupportChatButtonProps) {
  const { chat, startMobileChat, closeModal, chatErrorCallbackMobile } = useMobileChat();

  function openChatView() {
    const site = inject('agentService').getCurrentAgent();
    site?.refreshActiveChat();
    const isReadOnly = site?.activeChat?.status === 'NO_CHAT';
    void (isPhone() ? startMobileChat(isReadOnly) : openChatInPage(isReadOnly));
  }

  return (
    <>
      <Button
        className="tvx-support-chat"
        leftIcon={<SvgIcon iconName="chat2" />}
        onClick={openChatView}
      >
        <span className="tvx-support-chat__name">{translate('SITE.SUPPORT_CHAT')}</span>
      </Button>
      {chat && (
        <ModalLayer
          show={chat.isInSight}
          keepsContent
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

import type { User } from '@/entities/User';
import { isNativeApp } from '@/platform/platformDetector';
import { settings } from '@/platform/settings';
import { track } from '@/platform/track';

/** What the widget of the support-chat service puts into the page once it has loaded. */
interface SupportChat {
  identify(visitor: { name: string; email: string }): void;
  onChatStart(listener: () => void): void;
}

declare global {
  interface Window {
    supportChat?: SupportChat;
  }
}

const WIDGET_ID = 'ze-snippet';
const LOOK_AGAIN_AFTER = 500;

/** Offers a chat with the support team to new partners, who have no site running yet. */
export function addSupportChatWidget(user: User): void {
  const { SUPPORT_CHAT_URL: address, SUPPORT_CHAT_KEY: key } = settings;
  const isNewPartner =
    user.getType() === 'PARTNER' && !user.hasActivatedAgents() && !user.isCorporate();
  if (!address || !isNewPartner || isNativeApp() || document.getElementById(WIDGET_ID)) return;

  const script = document.createElement('script');
  script.id = WIDGET_ID;
  script.src = `${address}?key=${encodeURIComponent(key)}`;
  const email = user.getUsername();
  if (email) introduceVisitor(email);
  document.body.append(script);
}

function introduceVisitor(email: string): void {
  const timer = setInterval(() => {
    if (!window.supportChat) return;
    clearInterval(timer);
    window.supportChat.identify({ name: email.split('@')[0] ?? email, email });
    window.supportChat.onChatStart(() => track('ZENDESK_CONTACT_SUPPORT'));
  }, LOOK_AGAIN_AFTER);
}

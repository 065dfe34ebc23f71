import type { User } from '@/domain/people/User';
import { renewable, runEvery, sessionLifetime } from '@/platform/lifetime';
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

let isChatWatched = false;

/** Offers a chat with the support team to new partners, who have no site running yet. */
export function addSupportChatWidget(user: User): void {
  const { SUPPORT_CHAT_URL: address, SUPPORT_CHAT_KEY: key } = settings;
  const isNewPartner =
    user.getType() === 'PARTNER' && !user.hasActivatedAgents() && !user.isCorporate();
  if (!address || !isNewPartner || isNativeApp()) return;

  const email = user.getUsername();
  if (email) introduceVisitor(email);
  // It stays in the page after a sign-out.
  if (document.getElementById(WIDGET_ID)) return;
  const script = document.createElement('script');
  script.id = WIDGET_ID;
  script.src = `${address}?key=${encodeURIComponent(key)}`;
  document.body.append(script);
}

/** Once the widget is there, unless this person has signed out by then. */
function introduceVisitor(email: string): void {
  const wait = renewable(sessionLifetime);
  const lookForChat = () => {
    const chat = window.supportChat;
    if (!chat) return;
    wait.end();
    chat.identify({ name: email.split('@')[0] ?? email, email });
    if (!isChatWatched) chat.onChatStart(() => track('ZENDESK_CONTACT_SUPPORT'));
    isChatWatched = true;
  };
  runEvery(LOOK_AGAIN_AFTER, lookForChat, wait.signal);
}

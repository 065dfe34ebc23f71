import { cutOffWork } from '@/api/cutOffWork';
import { isWorkUnanswered } from '@/api/workUnderWay';
import type { User } from '@/domain/people/User';
import { readPage } from '@/kit/loadPageAgain';
import { inject } from '@/platform/injector';
import { renewable, runEvery, sessionLifetime } from '@/platform/lifetime';
import { isNativeApp } from '@/platform/platformDetector';
import { rootScope } from '@/platform/rootScope';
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
  const isAdmitted = inject('aclService').canAccess(settings.APPLICATION_IDENTIFIER);
  if (!address || !isNewPartner || !isAdmitted || isNativeApp()) return;

  const email = user.getUsername();
  if (email) introduceVisitor(email);
  // It may have outlasted the last sign-out.
  if (document.getElementById(WIDGET_ID)) return;
  rootScope.$on('UserLoggedOutEvent', (refusal) => void loadPageWithoutChat(refusal));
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

/**
 * The widget goes on under the name of whoever has signed out, until the page is loaded anew. What the sign-in
 * has to tell would be lost with the page, and a session that is still stored would open again.
 */
async function loadPageWithoutChat(refusal: unknown): Promise<void> {
  const { globals } = inject('router');
  await globals.transition?.promise.catch(() => {});
  const hasNews = refusal || isWorkUnanswered() || cutOffWork().length > 0;
  const isSignedOut = !inject('$localStorage').get('tarvex.userId');
  if (hasNews || !isSignedOut || globals.current.name !== 'welcome') return;
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader();
  if ((await readPage()) === undefined) hideLoader();
  else location.reload();
}

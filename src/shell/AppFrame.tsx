/*
 * Lays out the application around the current screen: the menu, the screen itself, the chat and
 * the banners. The width decides whether the menu stands at the side or in a drawer behind a
 * button, which finds its way to open it through OpenMenuContext. The screen sits inside
 * ScreenArrival, SidePanelProvider and KeepAliveProvider, so it can use what they offer. Somebody
 * who still needs a first site gets NoAgentModal over a screen that can't be used.
 */
import { UIView, useCurrentStateAndParams, useTransitionHook } from '@uirouter/react';
import { Suspense, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { MessageBannerList } from '@/components/banners/MessageBannerList';
import { NotificationBanner } from '@/components/banners/NotificationBanner';
import { MenuButton, OpenMenuContext } from '@/components/MenuButton';
import { neededScript } from '@/components/neededScript';
import { ProductName } from '@/components/ProductName';
import { SidePanelProvider } from '@/components/sidePanel/SidePanelProvider';
import { useMediaQuery } from '@/components/useMediaQuery';
import { useQuestionBeforeWelcome } from '@/components/useUnsavedWork';
import { mayShrinkMenu } from '@/domain/people/userRights';
import { selectCurrentUseInstallAgentModalIsOpen } from '@/domain/people/userSelectors';
import { translate } from '@/kit/kit.texts';
import { KeepAliveProvider } from '@/kit/layers/KeepAlive';
import { ModalLayer } from '@/kit/layers/ModalLayer';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { ChatPlace } from '@/sites/site/chat/ChatPlace';
import { FirstSiteLead } from './menu/FirstSiteLead';
import { SideMenu } from './menu/SideMenu';
import { NextScreenLine } from './NextScreenLine';
import { ScreenArrival } from './ScreenArrival';
import { useQuestionBeforeClosing } from './useQuestionBeforeClosing';
import './AppFrame.css';

const DeletionNotice = lazyPart(
  async () => (await import('./account/DeletionNotice')).DeletionNotice,
);
/**
 * Has a fallback of its own because the screen below is inert while this is needed: if the script
 * failed silently, people would face a page that answers to nothing.
 */
const NoAgentModal = lazyPart(
  async () => (await neededScript(() => import('./firstSite/NoAgentModal'))).NoAgentModal,
  // Nothing can be pressed on the screen below.
  () => (
    <div className="tvx-frame__missing">
      <PartMissing />
    </div>
  ),
);

/** Everything a signed-in person sees: the menu at the side, the screen beside it. */
export function AppFrame() {
  // Matters to the drawer of narrow windows alone; the menu at the side doesn't read it.
  const [isMenuOpen, setMenuOpen] = useState(false);
  // With room for the menu the context below holds undefined instead of a function, since there is
  // no drawer to open.
  const hasRoomForMenu = useMediaQuery(`(min-width: ${MOBILE_LAYOUT_BREAKPOINT}px)`);
  const hasRoomForWords = useMediaQuery('(min-width: 1280px)');
  const { mayShrink, isToBeDeleted } = useLive(() => {
    const user = inject('userService').getUser();
    // Anything but a clear true from mayShrinkMenu counts as no, and the menu then keeps its full
    // width.
    return {
      mayShrink: mayShrinkMenu(user) === true,
      isToBeDeleted: Boolean(user.request?.opted_out_request_time),
    };
  });
  // Set from further down: SidePanelProvider receives shrinkMenu and calls for the room it needs.
  const [isMenuShrunk, shrinkMenu] = useState(false);
  const needsFirstSite = useSelector(selectCurrentUseInstallAgentModalIsOpen) === true;
  const { state } = useCurrentStateAndParams();
  // Either the side panel or the data of the current state can ask for the short menu. At 1300
  // pixels with the panel asking, the mode is COMPACT if the person may shrink the menu, and FULL
  // if not. Below 1280 pixels it is COMPACT for those who may, whatever is asked here.
  const isMenuShort = isMenuShrunk || state?.data?.shrinksMenu === true;
  const closeMenu = () => setMenuOpen(false);
  // Another screen may open while the menu is open, by its address or a notification.
  useTransitionHook('onStart', {}, (transition) => {
    // A dynamic transition changes parameters while the same screen stays, so it is no reason to
    // close the menu.
    if (!transition.dynamic()) closeMenu();
  });
  useQuestionBeforeWelcome();
  useQuestionBeforeClosing();

  // Shared with ScreenArrival, which moves the focus to this element. Its tabIndex of -1 is what
  // lets a script focus it without making it a stop for the Tab key.
  const screen = useRef<HTMLElement>(null);

  return (
    <OpenMenuContext value={hasRoomForMenu ? undefined : () => setMenuOpen(true)}>
      <div className="tvx-frame">
        {hasRoomForMenu ? (
          <SideMenu mode={(hasRoomForWords && !isMenuShort) || !mayShrink ? 'FULL' : 'COMPACT'} />
        ) : (
          <>
            <header className="tvx-frame__top tvx-night">
              <MenuButton />
              <ProductName />
            </header>
            <FirstSiteLead />
            <ModalLayer
              show={isMenuOpen}
              onHide={closeMenu}
              className="tvx-frame__drawer"
              aria-label={translate('SHELL.MENU')}
            >
              <SideMenu mode="FULL" onSelect={closeMenu} />
            </ModalLayer>
          </>
        )}
        <ScreenArrival screen={screen}>
          <SidePanelProvider onShrinkMenu={shrinkMenu}>
            <KeepAliveProvider>
              <main ref={screen} tabIndex={-1} className="tvx-frame__screen">
                <div className="tvx-frame__covered" inert={needsFirstSite}>
                  <UIView />
                </div>
                <Suspense>{needsFirstSite && <NoAgentModal />}</Suspense>
                <NextScreenLine />
              </main>
            </KeepAliveProvider>
          </SidePanelProvider>
        </ScreenArrival>
        <ChatPlace />
      </div>
      <Suspense>{isToBeDeleted && <DeletionNotice />}</Suspense>
      <MessageBannerList />
      <NotificationBanner />
    </OpenMenuContext>
  );
}

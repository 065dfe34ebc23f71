import { useCurrentStateAndParams } from '@uirouter/react';
import { Suspense } from 'react';
import { Boundary } from '@/kit/Boundary';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';
import { useLive } from '@/platform/live';
import { conversationAbout } from './conversations';
import { isPhone } from './isPhone';

const ChatPanel = lazyPart(async () => (await import('./ChatPanel')).ChatPanel);

/** At the right edge of the window, while the screens of a site are open that is talked about. */
export function ChatPlace() {
  const { params } = useCurrentStateAndParams();
  const siteId = Number(params.agentId);
  const isInSight = useLive(() => !isPhone() && conversationAbout(siteId)?.isInSight === true);
  return (
    isInSight && (
      <Boundary key={siteId} fallback={<PartMissing />}>
        <Suspense>
          <ChatPanel siteId={siteId} />
        </Suspense>
      </Boundary>
    )
  );
}

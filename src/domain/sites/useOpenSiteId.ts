import { useState } from 'react';
import { inject } from '@/platform/injector';

/** The site that a screen belongs to. Another one draws its screens anew, so here it never changes. */
export function useOpenSiteId(): number {
  const [siteId] = useState(() => inject('agentService').getCurrentAgentID() ?? 0);
  return siteId;
}

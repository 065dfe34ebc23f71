import { useCurrentStateAndParams } from '@uirouter/react';
import { useState } from 'react';
import { inject } from '@/platform/injector';
import { NetworkInfo } from './NetworkInfo';
import '../ToolsScreen.css';

/** Where the Internet on the network map leads. */
export function NetworkInfoScreen() {
  const [siteId] = useState(() => inject('agentService').getCurrentAgentID() ?? 0);
  const { params } = useCurrentStateAndParams();
  return (
    <div className="tvx-tools">
      <NetworkInfo siteId={siteId} withInterfaces={params.display_interface_info !== false} />
    </div>
  );
}

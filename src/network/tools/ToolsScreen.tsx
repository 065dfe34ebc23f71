/*
 * Shows the tools of the open site one at a time below a row of tabs. useSelectedTab gets the
 * permitted tools and says which one to show. Only that tool is mounted, so the speed and route
 * tests are held here, above them, and handed down as `test`; kept inside the tools, their state
 * would be lost on a switch.
 */
import { NetworkAlerts } from '@/alerts/site/NetworkAlerts';
import { useSelectedTab } from '@/components/useSelectedTab';
import { showsAlerts } from '@/devices/detail/deviceRights';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Apart } from '@/kit/Apart';
import { Segments } from '@/kit/Segments';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import { Downtime } from './downtime/Downtime';
import { NetworkInfo } from './info/NetworkInfo';
import { RouteAnalysis } from './route/RouteAnalysis';
import { useRouteTest } from './route/useRouteTest';
import { SpeedTest } from './speed/SpeedTest';
import { useSpeedTest } from './speed/useSpeedTest';
import { translate } from './tools.texts';
import './ToolsScreen.css';

type Tool = 'info' | 'route_analysis' | 'speed_test' | 'downtime' | 'alerts';

/**
 * The order of the keys is the order of the tabs. The Record type demands a label for each tool.
 */
const labels: Record<Tool, TextKey> = {
  info: 'TOOLS.INFO',
  route_analysis: 'TOOLS.ROUTE',
  speed_test: 'TOOLS.SPEED',
  downtime: 'TOOLS.DOWNTIME',
  alerts: 'TOOLS.ALERTS',
};

/** What the collector measures on its own network. A running test goes on while another tool shows. */
export function ToolsScreen() {
  const siteId = useOpenSiteId();
  const hasAlerts = useLive(showsAlerts);
  // Without the right to see alerts that tab is left out of the choices, so an address that names
  // it is treated like one with an unknown tool.
  const tools = (Object.keys(labels) as Tool[]).filter((tool) => tool !== 'alerts' || hasAlerts);
  const [tool, select] = useSelectedTab(tools, 'speed_test');
  // Both hooks run whichever tool shows, as React needs the same hooks in the same order on each
  // render.
  const speedTest = useSpeedTest();
  const routeTest = useRouteTest();
  return (
    <div className="tvx-tools">
      <Segments
        aria-label={translate('TOOLS.TABS')}
        choices={tools.map((value) => ({ value, label: translate(labels[value]) }))}
        value={tool}
        onChange={select}
      />
      <Apart>
        {tool === 'info' && <NetworkInfo siteId={siteId} withInterfaces />}
        {tool === 'route_analysis' && <RouteAnalysis test={routeTest} />}
        {tool === 'speed_test' && <SpeedTest siteId={siteId} test={speedTest} />}
        {tool === 'downtime' && <Downtime siteId={siteId} />}
        {tool === 'alerts' && (
          <NetworkAlerts
            events={['status', 'network-performance-decay', 'wan-change', 'lan-change']}
          />
        )}
      </Apart>
    </div>
  );
}

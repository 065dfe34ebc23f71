import { useState } from 'react';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { AlertSections } from '../sections/AlertSections';
import { AlertLevel } from './AlertLevel';
import './SiteAlerts.css';

/** Who is told what about the open site. */
export function SiteAlerts() {
  const [siteId] = useState(() => inject('agentService').getCurrentAgentID() ?? 0);
  return (
    <div className="tvx-site-alerts">
      <AlertLevel siteId={siteId} />
      <AlertSections sections={slot('siteAlertSections').filter(({ isShown }) => isShown())} />
    </div>
  );
}

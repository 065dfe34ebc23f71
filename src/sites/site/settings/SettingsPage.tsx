import type { ReactNode } from 'react';
import { PathHeader } from '@/components/header/PathHeader';
import { Apart } from '@/kit/Apart';
import { translate } from '../../sites.labels.texts';
import './SettingsPage.css';

interface SettingsPageProps {
  title: string;
  subtitle?: string;
  /** The screen above, unless it is that of the settings. */
  wayBack?: { to: string; label: string };
  /** One or two columns, each a `div` with its cards or a single card. */
  children: ReactNode;
}

/** What a card on the settings of the open site leads to, with the way back. */
export function SettingsPage({
  title,
  subtitle,
  wayBack = { to: 'app.agent.details', label: translate('SITE.SETTINGS') },
  children,
}: SettingsPageProps) {
  return (
    <div className="tvx-settings-page">
      <PathHeader path={[wayBack]} title={title}>
        {subtitle && <p>{subtitle}</p>}
      </PathHeader>
      <Apart>{children}</Apart>
    </div>
  );
}

import { useTransitionHook } from '@uirouter/react';
import { useState } from 'react';
import './TopSafeArea.css';

const DARK_AT_THE_TOP = [
  'welcome',
  'signup',
  'app.overview',
  'app.agent',
  'app.agent_discovery',
  'app.sitesExplorer',
];

/** The strip below the status bar of a phone, in the colour of the screen that follows. */
export function TopSafeArea() {
  const [className, setClassName] = useState('tvx-dark');
  useTransitionHook('onStart', {}, (transition) => {
    const isDark = DARK_AT_THE_TOP.includes(transition.to().name ?? '');
    setClassName(`tvx-safearea-${isDark ? 'dark' : 'light'}`);
  });
  return <div className={`tvx-safearea ${className}`} />;
}

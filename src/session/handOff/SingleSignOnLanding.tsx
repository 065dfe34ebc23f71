import { useEffect, useRef } from 'react';
import { slot } from '@/platform/feature';
import { readHandOver } from './handOver';
import { landingTarget } from './landingTarget';
import { ssoService } from './ssoService';
import './SingleSignOnLanding.css';

/** Where people arrive from the identity provider, or by a link that signs them in. */
export function SingleSignOnLanding() {
  // What the address hands over is good for one sign-in, also where development mounts twice.
  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    const exists = (name: string) => slot('states').some((state) => state.name === name);
    const { state, params } = landingTarget(readHandOver(), exists);
    void ssoService.handleSso(state, 'welcome', params);
  }, []);
  return <div className="tvx-single-sign-on-landing" />;
}

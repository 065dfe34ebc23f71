import { useEffect, useRef } from 'react';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { readHandOver } from './handOver';
import { type LandingTarget, landingTarget } from './landingTarget';
import { ssoService } from './ssoService';
import './SingleSignOnLanding.css';

/** Where people arrive from the identity provider, or by a link that signs them in. */
export function SingleSignOnLanding() {
  // What the address hands over is good for one sign-in, also where development mounts twice.
  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    const { state, params } = landingTarget(readHandOver(), isOpen);
    void ssoService.handleSso(state, 'welcome', params);
  }, []);
  return <div className="tvx-single-sign-on-landing" />;
}

/** The screens for those who are not signed in would sign people out; one that lacks its site has no address. */
const isOpen = ({ state, params }: LandingTarget): boolean =>
  slot('states').some(({ name, access }) => name === state && !access?.isPublic) &&
  inject('router').stateService.href(state, params, { inherit: false }) !== null;

import { useEffect } from 'react';
import { LoadingBox } from '@/kit/LoadingBox';
import { loadPageAgain } from '@/kit/loadPageAgain';
import { DEMO_SWITCH } from '@/platform/demo';
import { inject } from '@/platform/injector';

/** The demo has a page of its own, from the first line on: nothing that runs here goes on in it. */
export function DemoDoor() {
  useEffect(() => {
    inject('$localStorage').set(DEMO_SWITCH, true, true);
    void loadPageAgain(location.pathname);
  }, []);
  return <LoadingBox loading />;
}

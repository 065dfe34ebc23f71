import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** For what looks at the page from outside, such as the shell around it. */
export function SignedInName() {
  const name = useLive(() => inject('userService').getUserName());
  return (
    <div id="username" hidden>
      {name}
    </div>
  );
}

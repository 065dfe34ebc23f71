import { pageQuery } from '@/platform/pageQuery';

/**
 * Links from e-mails may carry their parameters ahead of the route, "/?agentid=42#/sites"; the router
 * reads, and later takes away, only what stands behind it.
 */
export function movePageQueryBehindRoute(): void {
  const ahead = pageQuery.toString();
  if (!ahead || !location.search) return;
  const [route = '', query] = location.hash.slice(1).split('?');
  const all = [ahead, query].filter(Boolean).join('&');
  history.replaceState(history.state, '', `${location.pathname}#${route || '/'}?${all}`);
}

import type { TcpService } from '@/domain/organizations/tcpServiceTable';
import { isFoundIn } from '@/platform/pastedText';
import { CUSTOM } from './tcpNames';

/** The known services with these letters in their name, or whose port begins so. */
export function findServices(catalogue: readonly TcpService[], search: string): TcpService[] {
  const wanted = search.trim();
  return catalogue
    .filter(
      ({ name, description, defaultPort }) =>
        name !== CUSTOM &&
        (isFoundIn(`${name} ${description}`, wanted) || String(defaultPort).startsWith(wanted)),
    )
    .sort((a, b) => a.name.localeCompare(b.name));
}

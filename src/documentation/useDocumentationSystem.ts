import { useRouter } from '@uirouter/react';
import { useState } from 'react';
import { type DocumentationSystem, DocumentationSystemsConfig } from './documentationSystems';

/** The one that the open screen is about. Each has screens of its own, so here it never changes. */
export function useDocumentationSystem(): DocumentationSystem {
  const { globals } = useRouter();
  const [system] = useState(
    () =>
      DocumentationSystemsConfig.find(({ state }) =>
        `${globals.current.name}.`.startsWith(`${state}.`),
      ) ?? DocumentationSystemsConfig[0],
  );
  return system;
}

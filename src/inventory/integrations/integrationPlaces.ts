/*
 * Finds the router state for an integration, by its kind and, among documentation systems, by its
 * key.
 */
import type { Integration } from './softwareIntegrations';

interface Place {
  to: string;
  params?: Record<string, unknown>;
}

const documentation: Readonly<Record<string, Place>> = {
  ITGLUE: { to: 'app.itGlue', params: { tab: 'edit_integration' } },
  SYNCROMSP_DOC: { to: 'app.syncroMSPDoc' },
  CONNECTWISE_DOC: { to: 'app.connectwiseDoc' },
};

/** The screen on which it is settled what a site has of a system. */
export function placeOfIntegration(agentId: number, { key, kind }: Integration): Place | undefined {
  // A key that the table lacks gives undefined, though the type promises a Place.
  if (kind === 'DOCUMENTATION_SYSTEM') return documentation[key];
  if (kind === 'OTHER_INTEGRATION') {
    return { to: 'app.agent.deviceExternalServices', params: { agentId } };
  }
  // Ticketing systems are left here, or no kind, which gives undefined.
  return (
    kind && { to: 'app.agent.details', params: { agentId, ticketingSystem: key.toLowerCase() } }
  );
}

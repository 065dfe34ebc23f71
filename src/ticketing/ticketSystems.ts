/*
 * Gathers the ticket systems, which come from their own modules, into one lookup by identifier.
 */
import type { TicketingSystem } from '@/alerts/channels/contactChannelTypes';
import { autotask } from './systems/autotask';
import { connectwise } from './systems/connectwise';
import { freshdesk, freshservice } from './systems/freshworks';
import { halopsa } from './systems/halopsa';
import { kaseya } from './systems/kaseya';
import { q360 } from './systems/q360';
import { repairshopr } from './systems/repairshopr';
import { servicenow } from './systems/servicenow';
import { syncromsp } from './systems/syncromsp';
import { zendesk } from './systems/zendesk';
import type { TicketSystem } from './ticketSystem';

/**
 * The Record type asks for an entry per TicketingSystem: a new identifier doesn't compile until
 * its system is added here.
 */
export const ticketSystems: Record<TicketingSystem, TicketSystem> = {
  autotask,
  connectwise,
  freshdesk,
  freshservice,
  halopsa,
  kaseya,
  q360,
  repairshopr,
  servicenow,
  syncromsp,
  zendesk,
};

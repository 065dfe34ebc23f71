type ChannelIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ChannelIcons {}
}

export const icons = {
  autotask: './systems/autotask.svg',
  'connectwise-manage': './systems/connectwise.svg',
  freshdesk: './systems/freshdesk.svg',
  freshservice: './systems/freshservice.svg',
  halopsa: './systems/halopsa.svg',
  kaseyabms: './systems/kaseya.svg',
  q360: './systems/q360.svg',
  repairshopr: './systems/repairshopr.svg',
  servicenow: './systems/servicenow.svg',
  syncromsp: './systems/syncromsp.svg',
  zendesk: './systems/zendesk.svg',
  mail: 'mail',
  'ms-teams': 'message-square',
  slack: 'messages-square',
  telegram: 'send',
  'ticketing-system': 'clipboard-list',
  'webhooks-shape': 'webhook',
  you: 'circle-user-round',
} as const;

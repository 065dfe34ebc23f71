type ChannelIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ChannelIcons {}
}

export const icons = {
  email: 'mail',
  'microsoft-teams': 'message-square',
  slack: 'messages-square',
  telegram: 'send',
  'ticketing-system': 'clipboard-list',
  webhook: 'webhook',
  you: 'circle-user-round',
} as const;

import type { PushNotification } from '@/platform/nativeBridge';
import { settings } from '@/platform/settings';

interface ChatAlert {
  about: 'CHAT';
  agent_id: number;
  foreground: boolean;
}

export interface Notice {
  about: 'ALERT';
  /** Phones that send none show a title of ours. */
  title: string | undefined;
  message: string;
  siteId: number | undefined;
  deviceId: number | undefined;
}

const CHAT_TYPES = { IOS: ['CHAT'], ANDROID: ['CHAT', 'CHAT_FOR_OPERATOR'] };

/** Whether a notification is about a chat, or to be shown; nothing for what has no words. */
export function readNotification(
  { title, message, additionalData }: PushNotification,
  platform: 'IOS' | 'ANDROID',
): ChatAlert | Notice | undefined {
  if (!message) return undefined;
  const isIOS = platform === 'IOS';
  const {
    agent_id,
    device_id,
    message_type = '',
  } = (isIOS ? additionalData : additionalData?.custom) ?? {};
  const hasChat = ['saffron', 'tarvex'].includes(settings.APPLICATION_IDENTIFIER);
  if (hasChat && agent_id && CHAT_TYPES[platform].includes(message_type)) {
    const foreground = [1, '1', true].includes(additionalData?.foreground as never);
    return { about: 'CHAT', agent_id, foreground };
  }
  if (!isIOS && !title) return undefined;
  return {
    about: 'ALERT',
    title: isIOS ? undefined : title,
    message,
    siteId: agent_id,
    deviceId: device_id,
  };
}

import type { CommunicationChannel, NewChannel } from '@/requests/alerts/alertRecords';
import { translate } from './channels.texts';
import { type AddedChannelType, CONTACT_CHANNELS_TYPES } from './contactChannelTypes';

const LONGEST = 255;

/** What people type to add a channel. */
interface ChannelForm {
  name: string;
  endpoint: string;
  /** The id of a Telegram chat; other kinds have none. */
  chatId: string;
}

export const emptyChannelForm: ChannelForm = { name: '', endpoint: '', chatId: '' };

export const toNewChannel = (type: AddedChannelType, form: ChannelForm): NewChannel => ({
  type,
  description: form.name,
  // A blank that came along when it was pasted would lead nowhere.
  endpoint: form.endpoint.trim(),
  connection_data: { channel_id: form.chatId.trim() },
});

/** What is wrong with a new channel, in words, by field. */
export function problemsOf(
  type: AddedChannelType,
  { name, endpoint, chatId }: ChannelForm,
  /** Those of the same kind. */
  channels: readonly CommunicationChannel[] = [],
): { [Field in keyof ChannelForm]: string | undefined } {
  return {
    name: lengthProblem(name),
    endpoint: endpointProblem(type, endpoint, channels),
    chatId: type === 'TELEGRAM' ? chatProblem(chatId) : undefined,
  };
}

const lengthProblem = (text: string) =>
  text.length > LONGEST
    ? translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NAME_TOO_LONG')
    : undefined;

const chatProblem = (chatId: string) =>
  chatId.trim() ? lengthProblem(chatId) : translate('KIT.REQUIRED');

function endpointProblem(
  type: AddedChannelType,
  typed: string,
  channels: readonly CommunicationChannel[],
): string | undefined {
  const { fieldRegex, errorMessage } = CONTACT_CHANNELS_TYPES[type];
  const endpoint = typed.trim();
  // A token has no form that could be wrong.
  if (type === 'TELEGRAM' && endpoint.length > LONGEST) return lengthProblem(endpoint);
  if (endpoint.length > LONGEST || !fieldRegex.test(endpoint)) return errorMessage;
  return channels.some((channel) => channel.endpoint === endpoint)
    ? translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ENDPOINT_ALREADY_EXISTS')
    : undefined;
}

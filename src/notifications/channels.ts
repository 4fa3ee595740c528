import { notifications } from '../platform/notifications';

export const RING_SOUND = 'telecare_notification';

const DEFAULT_CHANNEL = 'default_channel';
const TELECARE_CHANNEL = 'telecare_channel';

const vibrationPattern = Array.from({ length: 108 }, (_, step) => (step % 2 === 0 ? 300 : 500));

/** Android's two channels. Their ids are fixed, since a message may arrive before the channels are created. */
export const ChannelManager = new (class {
  channelId: string | null = null;
  channelTelecareId: string | null = null;

  async createChannel() {
    this.channelId = await notifications.createChannel({ id: DEFAULT_CHANNEL, name: 'Default Channel' });
    return this.channelId;
  }

  async createChannelTelecare() {
    const ringing = { sound: RING_SOUND, vibrationPattern };
    this.channelTelecareId = await notifications.createChannel({
      id: TELECARE_CHANNEL,
      name: 'Telecare Channel',
      ringing,
    });
    return this.channelTelecareId;
  }

  get channel() {
    return this.channelId ?? DEFAULT_CHANNEL;
  }

  get channelTelecare() {
    return this.channelTelecareId ?? TELECARE_CHANNEL;
  }
})();

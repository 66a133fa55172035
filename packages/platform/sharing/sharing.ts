import { windowsAtRest } from '@platform/modal';
import { fileForChat } from './fileForChat';

export interface Shared {
  title?: string;
  /** Of a mail. */
  subject?: string;
  message?: string;
  /** A link, or the address of a file. */
  url?: string;
  /** The kind of the file, as "application/pdf". */
  type?: string;
  fileName?: string;
  /** To whom a mail goes, if the agent chooses one. */
  email?: string;
}

/** The app that took it; closing the sheet is no failure. */
export interface Outcome {
  isShared: boolean;
  app?: string;
}

const library = (): typeof import('react-native-share') => require('react-native-share');

/** The phone's sheet of apps that take texts, links and files. */
export const sharing = {
  async share({ fileName: filename, ...shared }: Shared): Promise<Outcome> {
    await windowsAtRest();
    const { success, message } = await library().default.open({
      ...shared,
      filename,
      failOnCancel: false,
    });
    return { isShared: success, app: message };
  },

  /** Straight to a chat of WhatsApp, without the sheet. */
  async shareOnWhatsapp({ fileName: filename, message = '', ...shared }: Shared) {
    const { default: Share, Social } = library();
    await Share.shareSingle({
      ...shared,
      // Without any message an iPhone does nothing, for ever.
      message,
      url: fileForChat(shared.url),
      filename,
      social: Social.Whatsapp,
    });
  },
};

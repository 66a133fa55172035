import { MessageType } from '../../model';

const subjects = {
  [MessageType.LastReposted]: 'repost',
  [MessageType.LastBoosted]: 'boost',
  [MessageType.LastLumenoed]: 'lumeno',
};

/** The texts of the help balloon. */
export function getNotificationHelpMessageTextIds(type: MessageType | null) {
  const subject = type && subjects[type];
  return subject
    ? {
        title: `listing.help_message_${subject}_title`,
        description: `listing.help_message_${subject}_description`,
      }
    : null;
}

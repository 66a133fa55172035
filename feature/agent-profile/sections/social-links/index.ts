export { RedirectionModal } from './RedirectionModal';
export { SocialLinkList } from './SocialLinkList';

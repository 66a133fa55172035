export { RedirectionModal } from '@feature/agent-profile/kit/RedirectionModal';
export { SocialLinkList } from './SocialLinkList';

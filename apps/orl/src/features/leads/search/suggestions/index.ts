export { EnquirerItem } from './EnquirerItem';
export { FooterMessage } from './FooterMessage';
export { ListingItem } from './ListingItem';
export { Message } from './Message';
export { NoResults } from './NoResults';

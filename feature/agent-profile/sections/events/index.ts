export { EventDetails } from './EventDetails';
export { CreateEvent } from './form/CreateEvent';
export { SelectListing } from './form/SelectListing';

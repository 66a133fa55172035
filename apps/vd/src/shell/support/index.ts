export { getContactNumber, getCustomerCareEmail } from './contacts';
export { FeedbackService } from './FeedbackService';

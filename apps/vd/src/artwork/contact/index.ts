export { IconCall } from './IconCall';
export { IconCallPlus } from './IconCallPlus';
export { IconEmail } from './IconEmail';
export { WhatsappOutlined } from './WhatsappOutlined';

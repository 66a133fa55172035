export { ContentMediaGuidelines } from './ContentMediaGuidelines';
export { ContentMediaGuidelinesLink } from './ContentMediaGuidelinesLink';
export { TermsAndConditions } from './TermsAndConditions';

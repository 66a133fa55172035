import brandingLogo from '@orl/assets/images/market/malaysia/branding-logo.png';
import landing from '@orl/assets/images/market/malaysia/landing.png';

export const IMAGES = { brandingLogo, landing, forceUpdateBackground: landing };

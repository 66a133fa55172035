export const HOME = 'Home';
export const BUY_AD_CREDITS = 'BuyAdCredits';

export const UserAgent = navigator.userAgent;

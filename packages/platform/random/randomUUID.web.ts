export const randomUUID: typeof import('./randomUUID').randomUUID = () => crypto.randomUUID();

import type { ValueOf } from '@vd/shell/constants/ValueOf';

/** How the code of the second factor reaches the agent. */
export const MfaMode = { Sms: 'sms', Email: 'email', WhatsApp: 'whatsapp' } as const;
export type MfaMode = ValueOf<typeof MfaMode>;

/** The tokens of a login; each is also the cookie of this name. */
export interface Login {
  auth_at: string;
  auth_idt: string;
  auth_rt: string;
}

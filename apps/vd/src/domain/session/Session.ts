export interface User {
  id: number;
  /** Every path of an agent has it. */
  agentId: number;
  /** The id of the account services and of analytics. */
  umstid: string;
  username: string;
  email: string;
  firstName: string;
  lastName: string;
  fullName: string;
  roles?: readonly string[] | null;
}

/** What the login service answers to a login and to a refresh. */
export interface Session {
  accessToken: string;
  refreshToken: string;
  accessTokenExpiresAt?: string | number;
  refreshTokenExpiresAt?: string | number;
  user: User;
}

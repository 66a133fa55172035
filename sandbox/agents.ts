import type { Settings } from '../settings/Settings';

/** The user record that the login service sends with a session. */
export interface User {
  id: number;
  agentId: number;
  umstid: string;
  username: string;
  email: string;
  firstName: string;
  lastName: string;
  fullName: string;
  roles: string[];
}

export interface Agent {
  user: User;
  mobile: string;
  /** Login asks for a one-time code as well. */
  hasSecondFactor: boolean;
}

/** Every login has this password, and every one-time code is the same. */
export const password = 'deskora';
export const oneTimeCode = '123456';

const names: Record<Settings['BUILD_PROFILE'], [first: string, last: string][]> = {
  sg: [
    ['Mei Lin', 'Tan'],
    ['Arjun', 'Nair'],
    ['Grace', 'Lim'],
  ],
  my: [
    ['Aisyah', 'Rahman'],
    ['Wei Jie', 'Chong'],
    ['Priya', 'Menon'],
  ],
  th: [
    ['Siriporn', 'Chaiyasit'],
    ['Anan', 'Wongsawat'],
    ['Malee', 'Srisai'],
  ],
  orl: [
    ['Farah', 'Ismail'],
    ['Kelvin', 'Ong'],
    ['Divya', 'Pillai'],
  ],
};

/** Three logins: an agent, one whose login needs a second factor, and a user who is no agent. */
export const agentsOf = (profile: Settings['BUILD_PROFILE']): Agent[] =>
  names[profile].map(([firstName, lastName], index) => {
    const email = `${firstName.split(' ')[0]}@deskora.example`.toLowerCase();
    const agentId = 1001 + index;
    return {
      user: {
        id: 500_000 + agentId,
        agentId,
        umstid: String(900_000 + agentId),
        username: email,
        email,
        firstName,
        lastName,
        fullName: `${firstName} ${lastName}`,
        roles: [index === 2 ? 'CONSUMER' : 'AGENT'],
      },
      mobile: `+65800010${index}0`,
      hasSecondFactor: index === 1,
    };
  });

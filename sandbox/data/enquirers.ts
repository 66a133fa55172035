/*
 * Invents an enquirer from a number. The index decides the name, the contact details, the role and
 * which of these are absent, and the different divisors spread the special cases over the indexes.
 * Names and phone prefixes follow the country of the world.
 */
import type { Settings } from '../../settings/Settings';
import type { World } from '../World';
import { chance } from './performance';

/** Who enquires, as the portal knows them. Some leave a number alone, some only a chat name. */
export interface Enquirer {
  consumerName: string | null;
  consumerEmail: string | null;
  /** As typed. */
  consumerMobile: string | null;
  whatsappUsername: string | null;
  consumerUmstid?: string;
  consumerMobileHash?: string;
  role: 'AGENT' | 'CONSUMER';
}

/**
 * Twelve first and twelve last names per country: enquirerOf counts in twelves, and a shorter list
 * would leave blanks in names.
 */
const names: Record<Settings['COUNTRY'], [first: string[], last: string[]]> = {
  sg: [
    'Wei Ling,Hui Min,Jun Hao,Priya,Nurul,Marcus,Siew Hoon,Rajesh,Daniel,Aishah,Zhi Wei,Emily'.split(
      ',',
    ),
    'Tan,Lim,Lee,Ng,Wong,Goh,Kumar,Ismail,Chua,Teo,Nair,Ho'.split(','),
  ],
  my: [
    'Siti,Farid,Mei Yee,Kavitha,Hafiz,Jia Hui,Azlan,Suresh,Nadia,Kok Wai,Amirah,Yvonne'.split(','),
    'Abdullah,Tan,Rahman,Lim,Krishnan,Hassan,Wong,Yusof,Chin,Menon,Osman,Lee'.split(','),
  ],
  th: [
    'Nattaya,Somchai,Kanya,Prasert,Ploy,Thanakorn,Wanida,Chaiwat,Supaporn,Nicha,Krit,Anong'.split(
      ',',
    ),
    'Srisuk,Thongchai,Rattanakul,Boonmee,Saetang,Wongsa,Kittisak,Chanthara,Phromma,Suwan,Inthanon,Jaidee'.split(
      ',',
    ),
  ],
};

const prefixes = { sg: '+65 8', my: '+60 12 ', th: '+66 81 ' };

/** Numbers and addresses as hurried or playful people type them. */
const oddMobiles = ['9123 4567 (after 6pm)', '*62*91234567#', '65-9123.4567', '91234567,,2'];
const oddEmails = [
  'me+flat#@mail.example',
  'flat#?bcc=all@mail.example',
  'home&away#@mail.example',
];

export function enquirerOf({ settings: { COUNTRY } }: World, index: number): Enquirer {
  const [firstNames, lastNames] = names[COUNTRY];
  const first = firstNames[index % 12] ?? '';
  // Shifts by one more with each round of twelve: index 0 pairs entries 0 and 0, index 12 pairs 0
  // and 1. Pairs repeat only from index 144 on.
  const last = lastNames[Math.floor(index / 12 + index) % 12] ?? '';
  // A draw from 0 up to but not including 1 gives seven digits: 0.5 becomes 5500000, split as 550
  // 0000 after the prefix.
  const digits = String(Math.floor(chance(index + 0.3) * 9_000_000) + 1_000_000);
  const mobile = `${prefixes[COUNTRY]}${digits.slice(0, 3)} ${digits.slice(3)}`;
  const email = `${first}.${last}${index}@mail.example`.replace(/ /g, '').toLowerCase();
  // Indexes 5, 22, 39 and so on get odd spellings, but only of what they have: an absent address
  // or number stays null. The hash still uses the regular digits.
  const isOdd = index % 17 === 5;
  const has = {
    // Every seventh calls or writes without an account, and leaves no e-mail.
    email: index % 7 !== 3 && index % 7 !== 6,
    mobile: index % 7 !== 6 && index % 5 !== 4,
    chat: index % 7 === 6,
  };
  return {
    consumerName: index % 11 === 3 ? null : `${first} ${last}`,
    consumerEmail: has.email
      ? (isOdd && oddEmails[index % 3]?.replace('#', `${index}`)) || email
      : null,
    consumerMobile: has.mobile ? (isOdd && oddMobiles[index % 4]) || mobile : null,
    whatsappUsername: has.chat ? `${first}${index}`.replace(/ /g, '').toLowerCase() : null,
    consumerUmstid: has.email ? String(700_000 + index) : undefined,
    consumerMobileHash: has.mobile ? `m${digits}${index}` : undefined,
    role: index % 6 === 2 ? 'AGENT' : 'CONSUMER',
  };
}

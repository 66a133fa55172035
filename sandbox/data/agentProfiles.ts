/*
 * Holds the lists that a profile draws on and builds one profile per agent. Ids in these lists
 * come from the position, and profileOf refers to entries by those ids, so new entries belong at
 * the end. profilesOf builds a market's profiles together on first use and keeps them with the
 * world. Specializations and history are computed at each call instead, the former because their
 * language depends on the request.
 */
import type { Agent } from '../agents';
import { askedLanguage } from '../askedLanguage';
import { shared, type World } from '../World';
import { listingsOf } from './listings';

/**
 * Ids count from 1: English is 1, Mandarin 2, Malay 3 and Thai 5, which spokenLanguages relies on.
 */
export const languages = [
  'English',
  'Mandarin',
  'Malay',
  'Tamil',
  'Thai',
  'Cantonese',
  'Hokkien',
  'Hindi',
  'Indonesian',
  'Japanese',
  'Korean',
  'French',
].map((name, index) => ({ id: index + 1, name }));

/**
 * Keys keep the order they are written in, so client_relations gets id 1 and sales_negotiation 8,
 * the two that profileOf assigns.
 */
export const skills = Object.entries({
  client_relations: 'Client relations',
  communication_skills: 'Communication',
  crm_tech_tools: 'CRM and tech tools',
  digital_marketing: 'Digital marketing',
  lead_qualification: 'Lead qualification',
  legal_knowledge: 'Legal knowledge',
  market_knowledge: 'Market knowledge',
  sales_negotiation: 'Sales negotiation',
  property_presentation: 'Property presentation',
  time_management: 'Time management',
}).map(([code, name], index) => ({ id: index + 1, code, name }));

/**
 * Both languages stay side by side because specializationsOf picks one per request. It numbers the
 * entries before it drops the H codes, so PSALE has id 3 in each market and the ids outside
 * Singapore start at 3.
 */
const specializations = Object.entries({
  HSALE: { en: 'HDB Sale', th: 'ขายแฟลต HDB' },
  HRENT: { en: 'HDB Rental', th: 'เช่าแฟลต HDB' },
  PSALE: { en: 'Condominium Sale', th: 'ขายคอนโด' },
  PRENT: { en: 'Condominium Rental', th: 'เช่าคอนโด' },
  LSALE: { en: 'Landed Property Sale', th: 'ขายบ้านพร้อมที่ดิน' },
  LRENT: { en: 'Landed Property Rental', th: 'เช่าบ้านพร้อมที่ดิน' },
  COMM: { en: 'Commercial Property', th: 'อสังหาริมทรัพย์เชิงพาณิชย์' },
  MORT: { en: 'Mortgage Advice', th: 'ให้คำปรึกษาสินเชื่อบ้าน' },
  VAL: { en: 'Valuation', th: 'ประเมินราคา' },
  REL: { en: 'Relocation', th: 'ช่วยย้ายที่อยู่' },
});

/** In the language that was asked for. Only Singapore has public housing. */
export const specializationsOf = ({ settings }: World) =>
  specializations
    .map(([code, names], index) => ({ id: index + 1, code, description: names[askedLanguage()] }))
    .filter(({ code }) => settings.COUNTRY === 'sg' || !code.startsWith('H'));

/**
 * Codes are positions as text, from '1' to '26'. The '2' and '23' in profileOf are Bedok and
 * Tampines.
 */
export const hdbEstates = [
  'Ang Mo Kio',
  'Bedok',
  'Bishan',
  'Bukit Batok',
  'Bukit Merah',
  'Bukit Panjang',
  'Bukit Timah',
  'Central Area',
  'Choa Chu Kang',
  'Clementi',
  'Geylang',
  'Hougang',
  'Jurong East',
  'Jurong West',
  'Kallang / Whampoa',
  'Marine Parade',
  'Pasir Ris',
  'Punggol',
  'Queenstown',
  'Sembawang',
  'Sengkang',
  'Serangoon',
  'Tampines',
  'Toa Payoh',
  'Woodlands',
  'Yishun',
].map((description, index) => ({ code: String(index + 1), description }));

const praise = [
  ['Patient and honest', 'Answered every question, even late at night. We never felt pushed.'],
  ['Sold in three weeks', 'Clear plan, great photos and a price above what we had hoped for.'],
  ['Knows the area', 'Found us a flat near the school that was not even advertised yet.'],
  ['Smooth from start to end', 'All the paperwork was ready before we asked. Thank you!'],
  ['Very responsive', 'Replies within minutes and keeps every appointment.'],
] as const;

/**
 * Seven names against five texts: a pair would recur only after 35 reviews, so the 32 made here
 * all differ.
 */
const clients = ['Jia Hui', 'Rahul', 'Sarah', 'Ben', 'Nadia', 'Marcus', 'Pim'];

/**
 * Ratings follow from the index: 3 at 8, 17 and 26, 4 at the other indexes that leave 2 when
 * divided by 3, and 5 elsewhere. Dates step back 11 days at a time, from 3 to 344 days ago, so the
 * newest comes first.
 */
const reviewsOf = () =>
  Array.from({ length: 32 }, (_, index) => {
    const [title, comment] = praise[index % praise.length] ?? praise[0];
    return {
      id: 8001 + index,
      title,
      comment,
      reviewer: clients[index % clients.length],
      overallRating: index % 9 === 8 ? 3 : 5 - (index % 3 === 2 ? 1 : 0),
      createdAt: new Date(Date.now() - (index * 11 + 3) * 24 * 60 * 60_000).toISOString(),
      isFeatured: index === 1,
    };
  });

const spokenLanguages = { sg: [1, 2], my: [1, 3], th: [1, 5] };
const licences = { sg: ['R012345A', 'L3009999Z'], my: ['REN 12345', 'E(1)0999'], th: ['', ''] };

/**
 * Only the agent at index 0 gets the platinum package and a job title; for the others, spreading
 * false adds no jobTitle key. The highlights are at most two of the agent's active listings, taken
 * when the profile is built, so later listings don't enter by themselves. The third specialization
 * differs by market because id 1, HDB Sale, is filtered out outside Singapore.
 */
function profileOf({ user }: Agent, index: number, world: World) {
  const [licenseId = '', agencyLicense = ''] = licences[world.settings.COUNTRY];
  const isBasic = index > 0;
  return {
    agent: {
      id: user.agentId,
      firstName: user.firstName,
      lastName: user.lastName,
      emailId: user.email,
      statusCode: 'ACT',
      isVerified: true,
      accountType: 'NORMAL',
      packageType: isBasic ? 'BRONZE' : 'PLATINUM',
      licenseId,
      workingSince: '2014-03-01',
      aboutYou:
        'I help families find a home that still fits in ten years, and owners sell without stress.',
      ...(!isBasic && { jobTitle: 'Senior Associate Director' }),
    } as Record<string, unknown>,
    agency: { name: 'Harbour & Hill Realty', agencyLogo: '', licenseId: agencyLicense },
    socialProfile: {
      id: user.agentId,
      website: 'https://harbour-hill.example',
      facebookLink: '',
      instagramLink: 'https://www.instagram.com/example',
      tiktokLink: '',
      twitterLink: '',
      youtubeLink: '',
      linkedinLink: '',
      personalVideoLink: '',
    },
    frame: { frameColor: '', frameText: '' },
    languageIds: spokenLanguages[world.settings.COUNTRY],
    skillIds: [1, 8],
    specializationIds: world.settings.COUNTRY === 'sg' ? [3, 4, 1] : [3, 4, 5],
    regions: ['E', 'C', 'B', 'A'],
    hdbEstatesCodes: ['2', '23'],
    highlightedIds: listingsOf(world)
      .filter(({ agentId, status }) => agentId === user.agentId && status === 'ACT')
      .slice(0, 2)
      .map(({ id }) => id),
    reviews: reviewsOf(),
    sellerPitch: { sellerProfileText: 'I price it right and sell it fast.', isEnabled: true },
    posts: [
      {
        id: 9001,
        agentId: user.agentId,
        title: 'Five things buyers ask first',
        description: 'Have these answers ready before your first viewing.',
        link: 'https://harbour-hill.example/five-questions',
        featuredMedia: [],
      },
    ] as Record<string, unknown>[],
    events: [
      {
        id: 9002,
        eventName: 'Selling your first home',
        description: 'An hour on prices, timing and paperwork. Bring your questions.',
        eventType: 'offline',
        eventFormat: 'seminar',
        startDate: '12-09-2030',
        startTime: '19:00:00',
        endDate: '12-09-2030',
        endTime: '20:30:00',
        eventLocation: 'Harbour & Hill Realty, Level 5',
      },
    ] as Record<string, unknown>[],
    descriptionsLeft: 10,
  };
}

export type Profile = ReturnType<typeof profileOf>;

/** The public profiles of a market's agents, by agent id. */
export const profilesOf = shared(
  (world) =>
    new Map(
      world.agents.map((agent, index) => [agent.user.agentId, profileOf(agent, index, world)]),
    ),
);

const soldIn = {
  sg: ['Marine Parade', 'Novena', 'Holland', 'Tanah Merah'],
  my: ['Mont Kiara', 'Bangsar', 'Bukit Jalil', 'Subang Jaya'],
  th: ['Watthana', 'Phaya Thai', 'Huai Khwang', 'Bang Lamung'],
};

/**
 * Month and year go down with the position: the months are 12, 9, 6 and 3, so a fifth title would
 * get month 0.
 */
export const agentAwards = [
  'Top Producer',
  'Million Dollar Club',
  'Best Newcomer',
  'Client Choice',
].map((title, index) => ({
  id: index + 1,
  title,
  description: 'For outstanding results over the year.',
  issuedBy: 'Harbour & Hill Realty',
  issuedMonth: 12 - index * 3,
  issuedYear: 2025 - index,
}));

/** Everything that the profile shows about the past, the same for each agent of a market. */
export function historyOf({ settings: { COUNTRY } }: World) {
  const locations = soldIn[COUNTRY];
  // The counts must add up in both cases. Resale is 21: 6 condos, 13 flats and 2 landed homes in
  // Singapore, 19 condos and 2 landed homes elsewhere. Rentals are 16: 10 and 6, or 16 condos.
  // With 9 new sales that makes the total of 46, which the four client counts also reach.
  const isHdbMarket = COUNTRY === 'sg';
  // Gives false outside Singapore, and spreading false adds no hdb key.
  const flats = (count: number) =>
    isHdbMarket && { hdb: { count, locations: ['Bedok', 'Tampines', 'Yishun'] } };
  const condo = (count: number) => ({ condo: { count, locations } });
  return {
    agentAwards,
    transactionHistory: {
      total: 46,
      transactionType: {
        newSale: { count: 9, ...condo(9) },
        resale: {
          count: 21,
          ...condo(isHdbMarket ? 6 : 19),
          ...flats(13),
          landed: { count: 2, locations: locations.slice(0, 1) },
        },
        wholeRental: { count: 16, ...condo(isHdbMarket ? 10 : 16), ...flats(6) },
      },
      clientType: { sellerCount: 17, buyerCount: 13, landLordCount: 9, tenantCount: 7 },
    },
  };
}

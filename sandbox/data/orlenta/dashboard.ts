/*
 * Serves the agent's dashboard: package, credits, announcements and contacts. The contract is the
 * state that changes; a store purchase writes into it, and the contract and inventory queries read
 * it back with totals worked out on the way. Ad credits are split, since the contract holds what
 * was provisioned and the purse of creditsOf holds what is left, and the two are joined for each
 * answer. Announcements and the specialist data are set when the module loads, with dates counted
 * from that day.
 */
import dayjs from 'dayjs';
import { OperationRefused, type Operations } from '../../graphql';
import { shared, type World } from '../../World';
import { creditsOf } from '../credits';
import { viewerOf } from './account';

/**
 * A date counted from today: negative numbers lie in the past. It is worked out at the call, so
 * values kept in constants do not move on while the process runs.
 */
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

const summaries = {
  1: 'Subscription package',
  2: 'Add-on',
  3: 'Carry-over',
  5: 'Credit conversion',
};

/**
 * The code defaults to 1, and only code 3 marks a carry-over. Its type admits just the keys of
 * summaries, so a new kind of balance needs an entry there first.
 */
const balance = (expiryDate: string, total: number, code: keyof typeof summaries = 1) => ({
  expiryDate,
  isCarryOver: code === 3,
  total,
  summaryType: { code, description: summaries[code] },
});
type Balance = ReturnType<typeof balance>;

const sum = (balances: Balance[]) => balances.reduce((total, it) => total + it.total, 0);

interface Held {
  type: string;
  provisioned: Balance[];
  available: Balance[];
}

/**
 * Used credits are not stored but derived. The listing product has 20 + 60 provisioned and 4 + 51
 * available, which gives 80 - 55 = 25 used. Whoever adds to one list alone therefore changes the
 * used figure.
 */
const product = ({ type, provisioned, available }: Held) => ({
  type,
  duration: null,
  expiryDate: null,
  listingProduct: null,
  nextQuaterAllocation: null,
  statusBreakdown: { provisioned, available },
  statuses: {
    provisioned: sum(provisioned),
    available: sum(available),
    used: sum(provisioned) - sum(available),
  },
});

const conversion = (brand: string, type: string, fromType: string | null, total: number) => ({
  brand,
  type,
  fromType,
  statuses: { provisioned: total },
  statusBreakdown: { provisioned: [balance(day(200), total, 5)] },
});

/** What a pack of the app store holds, by the end of its id. */
const packs = {
  featurecredits: { type: 'credit', total: 13 },
  adcredits: { type: 'adcredit', total: 20 },
  totavocredits: { type: 'totavocredit', total: 100 },
};

/** The agent's package and credits. A test changes what it needs. */
export const contractOf = shared(() => ({
  subscription: {
    qlxId: 'Q1001',
    name: 'Premium',
    region: 'MY',
    startDate: day(-165),
    endDate: day(200),
    isNewPackage: true,
  },
  products: [
    {
      type: 'listing',
      provisioned: [balance(day(15), 20), balance(day(200), 60)],
      available: [balance(day(15), 4), balance(day(200), 51)],
    },
    /** What is left of them lies in the purse from which listings are posted. */
    {
      type: 'adcredit',
      provisioned: [balance(day(200), 900), balance(day(200), 300, 2)],
      available: [],
    },
    { type: 'credit', provisioned: [balance(day(200), 30)], available: [balance(day(200), 12)] },
    {
      type: 'totavocredit',
      provisioned: [balance(day(15), 40, 3), balance(day(200), 150)],
      available: [balance(day(15), 8), balance(day(200), 120)],
    },
  ] as Held[],
  conversion: [
    conversion('orl', 'adcredit', null, 120),
    conversion('orl', 'totavocredit', 'adcredit', 20),
    conversion('vd', 'totavocredit', 'adcredit', 5),
  ],
  /** Ad credits that planned renewals will take. */
  pending: 24,
  /** Transactions of the app store that were credited. */
  credited: new Set<string>(),
}));

interface StorePurchase {
  transactionId: string;
  productId: string;
}

/** What is sent again is credited once. */
function creditStorePurchase(world: World, { transactionId, productId }: StorePurchase) {
  const { credited, products } = contractOf(world);
  // The dot makes the name match the whole last part of the id: one that ends in ".adcredits"
  // finds the pack of 20. The pack's type then has to match a product of the contract.
  const pack = Object.entries(packs).find(([name]) => productId.endsWith(`.${name}`))?.[1];
  const held = products.find(({ type }) => type === pack?.type);
  // Refuses before anything is written, so a refused purchase leaves no trace and its transaction
  // id can still be credited later.
  if (!transactionId || !pack || !held) throw new OperationRefused(400, ['UNKNOWN_PURCHASE']);
  if (!credited.has(transactionId)) {
    // No await stands between the check and this line, so two requests with the same id cannot
    // both get through. A repeat skips the block and still gets isCredited: true.
    credited.add(transactionId);
    const bought = balance(day(365), pack.total, 2);
    held.provisioned.push(bought);
    // Provisioned and available must grow alike, or the pack would count as used. For ad credits
    // the available side is the purse, because contract overrides the product's own list. For the
    // others the same balance object sits in both lists: 100 Totavo credits raise 190 to 290 and
    // 128 to 228, and used stays at 62.
    if (held.type === 'adcredit') creditsOf(world).ad += pack.total;
    else held.available.push(bought);
  }
  return { isCredited: true };
}

const types = ['General', 'Update', 'Promotion', 'Event', 'Maintenance'];
const subjects = [
  'Office hours in the holidays',
  'Your listing report is new',
  'Half the credits for featured listings',
  'Meet us at the property fair',
  'Orlenta rests on Sunday night',
];

/**
 * Newest first, three days apart, with ids falling from 900 to 878. Row 7 has id 893, the third
 * subject and type code 3, which is "Promotion". The codes are positions in types plus one, as in
 * the announcementType reference of the dashboard, so a new type belongs at the end of that list.
 */
const announcements = Array.from({ length: 23 }, (_, index) => ({
  id: String(900 - index),
  title: subjects[index % subjects.length],
  postedDate: day(-3 * index),
  typeCode: 1 + (index % types.length),
  description: { en_GB: 'Read what changes for you and your listings, and from when on.' },
}));

const phone = (number: string) => ({ number, phoneCodeReference: { label: '+60' } });

const accountManager = {
  avatar: null,
  displayName: 'Aisyah Rahman',
  email: 'aisyah.rahman@orlenta.example',
  contact: {
    agentEmail: 'aisyah.rahman@orlenta.example',
    primaryPhone: phone('12 300 4500'),
    didPhone: phone('3 2300 4500'),
  },
};

const specialist = {
  summarySpecialist: {
    errors: ['INSUFFICIENT_ONLINE_PRODUCT_LISTING'],
    config: { listingNumber: 3, productGroup: { code: 2, description: 'Premium' } },
  },
  summaryDetailSpecialist: {
    data: [
      {
        id: 1,
        numberOfListing: 3,
        status: { code: 1, label: 'Active' },
        type: { code: 2, description: 'Area', label: 'Area', id: 2 },
        building: null,
        locationLevel2: { id: 5, text: { en_GB: 'Mont Kiara' } },
        startDate: day(-30),
        expiryDate: day(60),
        config: { listingNumber: 3, productGroup: { id: 2, code: 2, label: 'Premium' } },
      },
    ],
  },
};

function announcementList({ page = 1, limit }: { page?: number; limit?: number }) {
  const size = limit ?? 10;
  // With 23 announcements and a size of 10, page 3 reaches 30, so it is the last: it holds 3
  // entries and has no next token.
  const isLast = page * size >= announcements.length;
  return {
    data: announcements.slice((page - 1) * size, page * size),
    pagination: { total: announcements.length, nextPageToken: isLast ? null : String(page + 1) },
  };
}

export function dashboardOperations(world: World): Operations {
  const contract = () => {
    const { subscription, products, conversion: converted, pending } = contractOf(world);
    const purse = [balance(day(200), creditsOf(world).ad)];
    // The ad credit product is copied with the purse as its available list. The copy matters: the
    // contract object stays as it is, and the next call reads the purse afresh, including what was
    // spent or bought since.
    const provisioned = products.map((held) =>
      product(held.type === 'adcredit' ? { ...held, available: purse } : held),
    );
    return {
      subscription: [subscription],
      inventory: [{ provisionedBy: [{ type: null, provisioned, conversion: converted }] }],
      reAdvertiseCreditUsage: { totalOwnCost: pending },
    };
  };
  return {
    // The order of the spread counts: accountManager replaces the null from viewerOf, and
    // permissions replaces the whole object, so the listing rights are not in this answer. The
    // inventory query replaces the account manager only.
    dashboardQuery: ({ limit }, c) => ({
      viewer: {
        ...viewerOf(c.var.agent),
        accountManager,
        permissions: { dashboard: { canViewDashboard: true } },
      },
      ...specialist,
      performanceByListings: {
        globalOverview: {
          totalListings: 24,
          totalImpressions: 18_240,
          totalPageViews: 1_932,
          totalEnquiries: 41,
          dateFrom: day(-30),
          dateTo: day(0),
        },
      },
      announcementList: announcementList({ limit: Number(limit) }),
      referenceTypes: [
        {
          name: 'announcementType',
          values: types.map((description, index) => ({ code: index + 1, description })),
        },
      ],
    }),
    contractQuery: contract,
    creditStorePurchase: ({ input }) => ({
      creditStorePurchase: creditStorePurchase(world, input as StorePurchase),
    }),
    announcementQuery: (variables) => ({ announcementList: announcementList(variables) }),
    inventory: (_, c) => ({
      viewer: { ...viewerOf(c.var.agent), accountManager },
      ...specialist,
      ...contract(),
    }),
  };
}

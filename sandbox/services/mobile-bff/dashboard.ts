/*
 * Builds the home screen as a set of widgets and the order to show them in. One request picks the
 * text for the locale, gathers the agent's listings and leads, and counts the listings by status
 * and by product. The counts and texts fill one object, and the response is derived from that
 * object's keys, so a widget added there appears in both the layout and the data. Empty listings
 * or leads switch to another layoutType with hints in place of figures.
 */
import { query } from '../../checks';
import { profilesOf } from '../../data/agentProfiles';
import { leadRecord, leadsOfAgent } from '../../data/leads';
import { listingsOf } from '../../data/listings';
import { managementOf, pastStatuses } from '../../data/managedListings';
import type { Routes } from '../../World';

/**
 * The order of groups matters: each name is paired by index with a set of statuses in
 * filterOptions, active, suspended, past, then draft.
 */
const english = {
  listings: 'My listings',
  active: 'Active',
  boosted: 'Boosted',
  draft: 'Drafts',
  past: 'Past',
  groups: ['Active listings', 'Suspended listings', 'Past listings', 'Draft listings'],
  performance: 'See how your listings perform',
  noListings: 'You have no listings yet',
  noListingsHint: 'Your first one takes five minutes.',
  createListing: 'Create a listing',
  leads: 'Latest leads',
  noLeads: 'No leads yet',
  noLeadsHint: 'They show here as soon as somebody asks about a listing.',
  promote: 'See my listings',
  messages: 'Messages',
  package: 'My package',
  packageName: 'Advanced',
  validUntil: 'Valid until <strong>31 Dec 2030</strong>',
  upgrade: 'Upgrade',
  market: 'Your market',
  homes: 'Condominiums',
  veryHigh: 'Very high',
  low: 'Low',
};

/**
 * The type makes a missing key a compile error, but groups is just an array of strings, so its
 * length and order must be kept in step by hand. The year 2573 is 2030 in the Thai Buddhist
 * calendar, 543 years ahead.
 */
const thai: typeof english = {
  listings: 'ประกาศของฉัน',
  active: 'เปิดอยู่',
  boosted: 'บูสต์',
  draft: 'ฉบับร่าง',
  past: 'ที่ผ่านมา',
  groups: ['ประกาศที่เปิดอยู่', 'ประกาศที่ถูกระงับ', 'ประกาศที่ผ่านมา', 'ประกาศฉบับร่าง'],
  performance: 'ดูผลลัพธ์ของประกาศ',
  noListings: 'คุณยังไม่มีประกาศ',
  noListingsHint: 'ประกาศแรกใช้เวลาเพียงห้านาที',
  createListing: 'สร้างประกาศ',
  leads: 'ผู้สนใจล่าสุด',
  noLeads: 'ยังไม่มีผู้สนใจ',
  noLeadsHint: 'เมื่อมีคนสอบถามประกาศของคุณ จะแสดงที่นี่',
  promote: 'ดูประกาศของฉัน',
  messages: 'ข้อความ',
  package: 'แพ็กเกจของฉัน',
  packageName: 'Advanced',
  validUntil: 'ใช้ได้ถึง <strong>31 ธ.ค. 2573</strong>',
  upgrade: 'อัปเกรด',
  market: 'ตลาดของคุณ',
  homes: 'คอนโดมิเนียม',
  veryHigh: 'สูงมาก',
  low: 'ต่ำ',
};

/** Here, the id of a lead has another name. */
const leadOnHome = ({ leadId, ...lead }: ReturnType<typeof leadRecord>) => ({
  id: leadId,
  ...lead,
});

/** What the home screen is made of. */
export const routes: Routes = (app, world) => {
  /** For Singapore, whose agents read English. */
  const reviewsOf = (agentId: number) => ({
    layoutType: 'agentRatingReview',
    title: 'Ratings and reviews',
    data: {
      reviews: {
        averageRating: 4.6,
        averageOutOf: 5,
        reviewsReceived: `${profilesOf(world).get(agentId)?.reviews.length ?? 0} reviews`,
        cta: '/agentratings',
      },
      shareReviewLink: {
        title: 'Ask your clients for a review',
        description: 'Reviews help new clients to trust you.',
        cta: `${world.settings.ORIGINS['portal-web']}/agent-review/${agentId}`,
      },
    },
  });

  app.get('/v1/dashboard', (c) => {
    // Of the query, only the locale is used further on.
    const { locale } = query(c, 'locale', 'region', 'agentId');
    // The figures belong to the signed-in user, whatever agentId the query carries.
    const { agentId } = c.var.agent.user;
    // Any locale other than exactly "th" falls back to English.
    const text = locale === 'th' ? thai : english;
    const listings = listingsOf(world).filter((listing) => listing.agentId === agentId);
    const leads = leadsOfAgent(world, agentId);

    // Counts listings in any of the given statuses. With two ACT listings and one DRAFT,
    // countOf('ACT') is 2 and countOf('ACT', 'DRAFT') is 3.
    const countOf = (...statuses: string[]) =>
      listings.filter(({ status }) => statuses.includes(status)).length;
    // Counts listings, not products: a listing with two products of the same type adds one. Status
    // is not looked at, so a listing can count as both active and boosted, and the figures need
    // not add up to the total.
    const countWith = (product: string) =>
      listings.filter((listing) =>
        managementOf(world)(listing).products.some(({ productType }) => productType === product),
      ).length;
    // The filter goes into the link as it is. For past listings it holds an array put into a
    // template, which JavaScript joins with commas: ['A', 'B'] gives status_code=A,B.
    const count = (name: string, value: number, filter: string) => ({
      name,
      value,
      cta: `/listing?${filter}`,
    });

    // The order of these keys is the order on the screen, and the keys also serve as ids, so
    // renaming or moving one changes what the app receives. At most three leads are shown, the
    // first that leadsOfAgent returns. Outside sg the last spread is of false, which adds no key,
    // so the reviews are missing from the layout as well.
    const widgets = {
      listingCount: listings.length
        ? {
            layoutType: 'listingCount',
            title: text.listings,
            data: {
              counts: [
                count(text.active, countOf('ACT'), 'status_code=ACT'),
                count(text.boosted, countWith('boost-v2'), 'products=isBoosted'),
                count('Lumeno', countWith('lumeno'), 'products=isRankedLumeno'),
                count(text.draft, countOf('DRAFT'), 'status_code=DRAFT'),
                count(text.past, countOf(...pastStatuses), `status_code=${pastStatuses}`),
              ],
              filterOptions: [['ACT'], ['SUSP'], pastStatuses, ['DRAFT']].map(
                (statuses, index) => ({
                  name: text.groups[index],
                  value: countOf(...statuses),
                }),
              ),
              performanceCta: { title: text.performance, cta: '/insights' },
            },
          }
        : {
            layoutType: 'listingCountEmpty',
            data: {
              title: text.noListings,
              subTitle: text.noListingsHint,
              ctaTitle: text.createListing,
            },
          },
      leadManagement: {
        layoutType: leads.length ? 'leadManagement' : 'leadManagementEmpty',
        title: text.leads,
        cta: '/leadmanagement',
        data: leads.length
          ? { leads: leads.slice(0, 3).map((lead) => leadOnHome(leadRecord(world, lead))) }
          : {
              text1: text.noLeads,
              text2: text.noLeadsHint,
              ctaTitle: text.promote,
              cta: '/listing?status_code=ACT',
            },
      },
      messageCounts: { layoutType: 'messageCounts', title: text.messages, cta: '/leadmanagement' },
      subscription: {
        layoutType: 'subscription',
        title: text.package,
        data: {
          package: {
            title: text.packageName,
            validity: text.validUntil,
            ctaTitle: text.upgrade,
            cta: '/upgrade',
          },
        },
      },
      insight: {
        layoutType: 'insight',
        title: text.market,
        data: {
          propertyTypeText: text.homes,
          demand: { status: 'very-high', statusText: text.veryHigh, score: 86 },
          supply: { status: 'low', statusText: text.low, score: 24 },
        },
      },
      ...(world.settings.COUNTRY === 'sg' && { agentRatingReview: reviewsOf(agentId) }),
    };

    // Each widget gets its ids from its key: messageCounts has layoutId "messageCounts" and id
    // "dashboard-messageCounts". The widget is spread last, so an id of its own would replace the
    // derived one.
    return c.json({
      layout: Object.keys(widgets),
      widgets: Object.fromEntries(
        Object.entries(widgets).map(([id, widget]) => [
          id,
          { layoutId: id, id: `dashboard-${id}`, ...widget },
        ]),
      ),
    });
  });
};

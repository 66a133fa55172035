import { counted } from '@vd/base/texts/counted';

const questions = (credits: string, suffix = '') => ({
  [`promote_listing.faq.general.1.question${suffix}`]: 'What is a promoted listing?',
  [`promote_listing.faq.general.1.answer${suffix}`]:
    'A listing that is shown to more people, across the portal and not only in search results.',
  [`promote_listing.faq.general.2.question${suffix}`]: 'What does it cost?',
  [`promote_listing.faq.general.2.answer${suffix}`]: `You set a daily budget in ${credits}. You pay when your listing is shown, and never more than the budget.`,
  [`promote_listing.faq.general.3.question${suffix}`]: 'What does the priority do?',
  [`promote_listing.faq.general.3.answer${suffix}`]:
    'With a higher priority your listing is shown before others, and each appearance costs more.',
  [`promote_listing.faq.general.4.question${suffix}`]: 'Can I change or stop a campaign?',
  [`promote_listing.faq.general.4.answer${suffix}`]:
    'Yes, at any time. You only pay for what has been shown until then.',
  [`promote_listing.faq.general.5.question${suffix}`]: 'When does a campaign end?',
  [`promote_listing.faq.general.5.answer${suffix}`]: `After the days that you have chosen, or when the listing expires or your ${credits} run out.`,
});

export const texts = {
  'promote_listing.promoted.listing': 'Promoted Listing',
  'promote_listing.promote.your.listing': 'Promote your listing',
  'promote_listing.action.banner.description.1': 'New here? See how promoted listings work.',
  'promote_listing.action.banner.description.2': "This listing can't be promoted right now.",
  'promote_listing.active.campaign.title': 'Campaign report',
  'promote_listing.campaign.id': 'Campaign {campaignId}',
  'promote_listing.campaign.listing.priority': 'Priority',
  'promote_listing.campaign.listing.daily.budget': 'Daily budget',
  'promote_listing.campaign.listing.campaign.duration': 'Duration',
  'promote_listing.campaign.footer.appearance.searches': 'appearances in searches a day',
  'promote_listing.campaign.footer.est.daily.result': 'Estimated daily result',
  'promote_listing.campaign.footer.past.campaign': 'Past campaigns ({value})',
  'promote_listing.campaign.footer.total.crest.credit.usage': 'Total a day',
  'promote_listing.campaign_min_days': 'Choose at least {value} days',
  'promote_listing.campaign_max_days': 'Choose up to {value} days',
  'promote_listing.error_message_of_numbers': 'Enter a whole number',
  'promote_listing.campaign_stopped.insufficientBalance':
    'This campaign stops on {stopDate} because your Crest credits have run out.',
  'promote_listing.campaign_stopped.insufficientBalance.ac':
    'This campaign stops on {stopDate} because your ad credits have run out.',
  'promote_listing.campaign_stopped.description.insufficientBalance':
    'This campaign stopped because your Crest credits ran out.',
  'promote_listing.campaign_stopped.description.ac.insufficientBalance':
    'This campaign stopped because your ad credits ran out.',
  'promote_listing.campaign_stopped.description.listingChanged':
    'This campaign stopped because the listing was changed.',
  'promote_listing.campaign_stopped.description.listingDeactivated':
    'This campaign stopped because the listing was deactivated.',
  'promote_listing.campaign_stopped.description.listingExpired':
    'This campaign stopped because the listing expired.',
  'promote_listing.contact.account.manager.desc':
    'Contact your account manager to get more Crest credits.',
  'promote_listing.contact.account.manager.desc.ac':
    'Contact your account manager to get more ad credits.',
  'promote_listing.date': '{date}',
  'promote_listing.prices_updated':
    'The prices have just been updated, so nothing was ordered. Please look at your campaign again.',
  'promote_listing.edit.campaign.alert.title': 'Save changes?',
  'promote_listing.edit.campaign.alert.description': 'Your changes take effect at once.',
  'promote_listing.edit.campaign.alert.subDescription': 'Credits already spent are not refunded.',
  'promote_listing.edit.campaign.daily.budget': 'Daily budget',
  'promote_listing.edit.campaign.daily.budget.desc': 'The most Crest credits that a day can cost.',
  'promote_listing.edit.campaign.daily.budget.desc.ac': 'The most ad credits that a day can cost.',
  'promote_listing.edit.campaign.daily.budget.value': '{value}',
  'promote_listing.edit.campaign.daily.budget.value.desc': 'appearances in searches a day',
  'promote_listing.edit.campaign.listing.priority': 'Priority',
  'promote_listing.edit.campaign.listing.priority.desc':
    'The higher the priority, the further up your listing is shown.',
  'promote_listing.edit.campaign.listing.priority.appearances.search.1': 'More appearances ',
  'promote_listing.edit.campaign.listing.priority.appearances.search.2': 'in searches',
  'promote_listing.edit.campaign.save_restart_campaign': 'Save and restart',
  'promote_listing.edit.campaign.time.campaign': 'Duration',
  'promote_listing.edit.campaign.time.campaign.desc': 'How many days the campaign runs.',
  ...questions('Crest credits'),
  ...questions('ad credits', '.ac'),
  'promote_listing.insufficient.ac.1.listing.desc':
    "You don't have enough ad credits to promote listing {listingId}. Its campaign stops on {stopDate}.",
  'promote_listing.insufficient.ac.3.or.less.listings.desc':
    "You don't have enough ad credits to promote these listings:{descIds}",
  'promote_listing.insufficient.ac.3.or.more.listings.desc':
    "You don't have enough ad credits to promote these listings:{descIds} and {amount} more",
  'promote_listing.insufficient.cq.1.listing.desc':
    "You don't have enough Crest credits to promote listing {listingId}. Its campaign stops on {stopDate}.",
  'promote_listing.insufficient.cq.3.or.less.listings.desc':
    "You don't have enough Crest credits to promote these listings:{descIds}",
  'promote_listing.insufficient.cq.3.or.more.listings.desc':
    "You don't have enough Crest credits to promote these listings:{descIds} and {amount} more",
  'promote_listing.intro.banner.title': 'Get seen by more people',
  'promote_listing.intro.banner.desc':
    'Promote your listing and reach buyers and tenants wherever they look.',
  'promote_listing.intro.desc.1': 'Why promote a listing?',
  'promote_listing.intro.desc.2': 'It is shown across the portal, not only in search results.',
  'promote_listing.intro.desc.3': 'You set the budget and can stop at any time.',
  'promote_listing.intro.get.started': 'Get started',
  'promote_listing.intro.learn.more': 'Learn more',
  'promote_listing.onboarding.title_1': 'Promote your listings',
  'promote_listing.onboarding.description_1': 'Reach more people and pay with Crest credits.',
  'promote_listing.onboarding.description_1.ac': 'Reach more people and pay with ad credits.',
  'promote_listing.onboarding.title_2': 'Set your budget',
  'promote_listing.onboarding.description_2':
    'Choose a priority, a daily budget and the number of days.',
  'promote_listing.onboarding.title_3': 'Follow the results',
  'promote_listing.onboarding.description_3': 'See how many people each campaign has reached.',
  'promote_listing.past.campaign.number': 'Past campaigns ({number})',
  'promote_listing.past.campaigns': 'Past campaigns',
  'promote_listing.performance.overiew': 'Performance overview',
  'promote_listing.start.campaign': 'Start campaign',
  'promote_listing.start.campaign.alert.title': 'Start campaign?',
  'promote_listing.start.campaign.alert.desc.1':
    'Your campaign costs up to {cost} Crest credits a day. It runs from ',
  'promote_listing.start.campaign.alert.desc.ac.1':
    'Your campaign costs up to {cost} ad credits a day. It runs from ',
  'promote_listing.start.campaign.alert.desc.2': ' to ',
  'promote_listing.edit.campaign': 'Edit campaign',
  'promote_listing.faq.about': 'About: {title}',
  'promote_listing.faq.title': 'FAQs',
  'promote_listing.others.similar': 'Similar listings promoted now',
  'promote_listing.others.district_listings': 'Listings promoted in the district',
  'promote_listing.others.district_agents': 'Agents who promote there',
  'promote_listing.report.appearances': 'Appearances in searches',
  'promote_listing.report.clicks': 'Visits to the listing',
  'promote_listing.report.cost': 'Credits used',
  'promote_listing.report.cost_by_day': 'Credits used by day',
  'promote_listing.report.listing': 'Listing',
  'promote_listing.report.no_figures': 'The first figures come within a day.',
  'promote_listing.report.none': 'This campaign has ended.',
  'promote_listing.report.starting': 'Your campaign is starting. Come back in a few minutes.',
  'promote_listing.status.draft': 'Draft',
  'promote_listing.status.completed': 'Completed',
  'promote_listing.status.terminated': 'Ended early',
  'promote_listing.status.stopped': 'Stopped',
  'promote_listing.stop.campaign': 'Stop campaign',
  'promote_listing.stop.campaign.alert.title': 'Stop campaign?',
  'promote_listing.stop.campaign.alert.description':
    'Your listing will no longer be promoted. Credits already spent are not refunded.',
  'promote_listing.success.edit.campaign': 'Your campaign has been changed',
  'promote_listing.success.stop.campaign': 'Your campaign has stopped',
  'promote_listing.success.create.campaign': 'Your campaign has started',
  'promoted_listing.post_listing_appearances_searches': 'Appearances in searches a day',
  ...counted({
    'promote_listing.edit.campaign.budget.error.description': [
      'You have {cqBalance} Crest credit. This budget needs',
      'You have {cqBalance} Crest credits. This budget needs',
    ],
    'promote_listing.edit.campaign.budget.error.description.ac': [
      'You have {acBalance} ad credit. This budget needs',
      'You have {acBalance} ad credits. This budget needs',
    ],
    'promote_listing.edit.campaign.duration.error.title': [
      'Your listing expires in {day} day',
      'Your listing expires in {day} days',
    ],
    'promote_listing.edit.campaign.duration.error.desc': [
      'The campaign can run for up to {day1} day. Extend your listing to promote it for more than {day2} day.',
      'The campaign can run for up to {day1} days. Extend your listing to promote it for more than {day2} days.',
    ],
    'promote_listing.edit.campaign.time.listing.expires': [
      'Your listing expires in {remainingDays} day',
      'Your listing expires in {remainingDays} days',
    ],
    'apexa_agent.ad_credits': ['{amount} ad credit', '{amount} ad credits'],
  }),
};

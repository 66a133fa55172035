import { counted } from '@vd/shell/texts/counted';
import { textsFor } from '@vd/shell/texts/textsFor';
import { availabilityPrompts } from './availabilityPrompts';

export const listingsTexts = {
  'listings.activate': 'Activate',
  'listings.active_listings': 'Active listings',
  'listings.advertising_title': 'Get more views',
  'listings.advertising_description': 'Promote your listings and reach more buyers and tenants.',
  'listings.almost_leader_performance': 'Almost a leader',
  'listings.apply_filter': 'Apply',
  'listings.average_performance': 'Average',
  'listings.below_average_performance': 'Below average',
  'listings.confirm_publish_title': 'Publish listing?',
  'listings.confirm_reactivate_title': 'Reactivate listing?',
  'listings.create_new_listing': 'Create new listing',
  'listings.created': 'Created',
  'listings.cross_listed_on': 'Also listed on',
  'listings.cross_listed_value': 'Orlenta',
  'listings.deactivate': 'Deactivate',
  'listings.deactivate_confirmation_title': 'Your listing will no longer be shown on the portal.',
  'listings.deactivate_listings': 'Deactivate listings?',
  'listings.draft_listings': 'Draft listings',
  'listings.error.removed': 'The listing could not be removed. Please try again.',
  'listings.expiry_on': 'Expires on',
  'listings.filter_active': 'Active',
  'listings.filter_draft': 'Draft',
  'listings.filter_past': 'Past',
  'listings.filter_suspended': 'Suspended',
  'listings.filter_hdb': 'HDB',
  'listings.filter_condo': 'Condo',
  'listings.filter_apartment': 'Apartment',
  'listings.filter_landed': 'Landed house',
  'listings.filter_property_type': 'Property type',
  'listings.filter_residential': 'Residential',
  'listings.filter_commercial': 'Commercial',
  'listings.filter_retail': 'Retail',
  'listings.filter_office': 'Office',
  'listings.filter_industrial': 'Industrial',
  'listings.filter_zippon': 'Zippon',
  'listings.filter_boost': 'Boost',
  'listings.filter_lumeno': 'Lumeno',
  'listings.filter_promoted': 'Promoted listing',
  'listings.filter_ad_products': 'Ad products',
  'listings.filter_over_7_days': 'Over 7 days ago',
  'listings.filter_over_14_days': 'Over 14 days ago',
  'listings.filter_over_30_days': 'Over 30 days ago',
  'listings.for_rent': 'For rent',
  'listings.for_sale': 'For sale',
  'listings.for_sale_rent': 'Sale and rent',
  'listings.id': 'Listing ID',
  'listings.issues_to_fix.unit_photos.title': 'Add photos of the unit',
  'listings.issues_to_fix.unit_photos.body':
    'Your listing needs photos of the unit before it can be activated.',
  'listings.issues_to_fix.unit_photos.btn_text': 'Add photos',
  'listings.issues_to_fix.unit_photos.edit_summary_screen.btn_text': 'Add photos',
  'listings.last_reposted': 'Last reposted',
  'listings.leader_performance': 'Market leader',
  'listings.listing_type': 'Listing type',
  'listings.live_preview': 'Live preview',
  'listings.mark_sold': 'Mark as sold',
  'listings.multiselect_maximum_limit_title': "That's the limit",
  'listings.multiselect_maximum_limit_description':
    'You can select up to {amount} listings at a time.',
  'listings.no_listings_title': 'No listings yet',
  'listings.no_listings_description': 'Create a listing and it will show up here.',
  'listings.past_listings': 'Past listings',
  'listings.price': 'Price',
  'listings.quality_score': 'Quality score',
  'listings.reactivate': 'Reactivate',
  'listings.removed_successfully': 'Listing removed',
  'listings.resume': 'Resume',
  'listings.resume_toast_message': 'Your listing is active again.',
  'listings.room': 'Room',
  'listings.select_all': 'Select all',
  'listings.select_listings': 'Select listings',
  'listings.select_multiple': 'Select multiple',
  'listings.share': 'Share',
  'listings.status': 'Status',
  'listings.studio': 'Studio',
  'listings.success_activated': '{listingTitle} has been activated',
  'listings.success_reactivated': '{listingTitle} has been reactivated',
  'listings.total': '{amount} listings',
  'listings.unselect_all': 'Unselect all',
  'listings.until': 'until',
  'listings.update_status': 'Update status',
  'listings.view_leads': 'View leads',
  'listing.card.deactivate.cancel': 'Cancel',
  'listing.card.deactivate.confirm': 'Deactivate listing?',
  'listing.expiry': 'Expiry',
  'listing.help_message_boost_title': 'Boost a listing',
  'listing.help_message_boost_description':
    'It has been a while since your last boost. Boosted listings get more views.',
  'listing.help_message_lumeno_title': 'Highlight a listing',
  'listing.help_message_lumeno_description':
    'It has been a while since you last used Lumeno. Highlighted listings stand out in search.',
  'listing.help_message_repost_title': 'Repost a listing',
  'listing.help_message_repost_description':
    'It has been a while since your last repost. Reposted listings move to the top.',
  'listing.missing_required_feld':
    'Some required details are missing. Please complete the listing first.',
  'listing.no_filtered_listings_title': 'No matching listings',
  'listing.no_filtered_listings_description': 'Change or clear your filters to see more listings.',
  'listing.no_filtered_listings_cta': 'Clear filters',
  'listing.note': 'Note',
  'alert.listing_select.warning.title': "This listing can't be selected",
  'alert.listing_select.warning.caption':
    'It was reposted a moment ago. Please try again in a few minutes.',
  'filter.bar.btn.apply': 'Apply ({value})',
  'filter.bar.btn.reset': 'Reset',
  'filter.bar.title': 'Filters',
  'listing_issues_filter.text.message': 'You have {issuesCountMessage} to fix.',
  'listing_issues_filter.button.reset.text': 'Reset',
  'listing_issues_filter.button.view.text': 'View',
  'cross_listing.alert_title': 'Your listing is on two portals',
  'cross_listing.alert_description': 'This listing also reaches buyers and tenants on Orlenta.',
  'discount-visibility-prompt.single': '{discount}% off {productType}',
  'discount-visibility-prompt.multiple': '{count} products are on discount',
  'aivideo.regenerate.success-toast.message':
    'We are making your video again. This can take a few minutes.',
  'aivideo.regenerate.error-toast.title': 'The video could not be made',
  'aivideo.regenerate.error-toast.message': 'Something went wrong. Please try again later.',
  'listing-availability-status.tip.title': 'Update Status',
  'listing-availability-status.tip.description':
    'You can now manage each stage of your listing with Update Status',
  'listing-availability-status.tip.action-title': 'Got it!',
  'listing_availability_status.agent-action.title': 'Update Status',
  'listing_availability_status.agent-action.option.available': 'Available',
  'listing_availability_status.agent-action.option.ongoing-offer': 'Ongoing Offer/Transaction',
  'listing_availability_status.agent-action.option.sold': 'Sold',
  'listing_availability_status.agent-action.option.rented': 'Rented',
  'listing_availability_status.agent-action.option.available.confirm.success':
    'Listing status updated successfully',
  'listing_availability_status.agent-action.option.in_offer.confirm.success':
    'Listing status updated successfully',
  'listing_availability_status.agent-action.option.completed.confirm.success':
    'Your listing has been marked as {status}',
  'listing_availability_status.agent-action.option.confirm.error':
    'Error while updating listing status',
  'listing_availability_status.agent-action.confirm.title': 'Confirm Status',
  'listing_availability_status.agent-action.confirm.sub-title':
    'Are you sure you want to mark {listingTitle} as {status}?',
  'listing_availability_status.agent-action.confirm.sub-title_with_promoted_listing_warning':
    'Are you sure you want to mark {listingTitle} as {status}? Its promotion will stop as well.',
  'listings.default': 'Default',
  'listings.performance': 'Performance',
  ...counted({
    'listings.confirm_publish_description': [
      'Publishing this listing costs {amount} credit.',
      'Publishing this listing costs {amount} credits.',
    ],
    'listings.confirm_publish_sub_description': [
      'You have {balance} credit.',
      'You have {balance} credits.',
    ],
    'listings.confirm_reactivate_description': [
      'Reactivating this listing costs {amount} credit.',
      'Reactivating this listing costs {amount} credits.',
    ],
    'listings.credits': ['credit', 'credits'],
    'listings.deactivate_confirmation_description': [
      'You are about to deactivate <b>{amount} listing</b>. It will no longer be shown on the portal.',
      'You are about to deactivate <b>{amount} listings</b>. They will no longer be shown on the portal.',
    ],
    'listings.deactivated_successfully': [
      '{amount} listing deactivated',
      '{amount} listings deactivated',
    ],
    'listings.issues_to_fix': ['{value} issue to fix', '{value} issues to fix'],
    'listings.unread_lead': ['unread lead', 'unread leads'],
    'listing_issues_filter.text.message': [
      '<b>{issuesCount} listing with issues</b>',
      '<b>{issuesCount} listings with issues</b>',
    ],
  }),
  ...textsFor(availabilityPrompts, (prompt) => ({
    [`listing_availability_status.${prompt}.agent-action.option.available.text`]: 'Available',
    [`listing_availability_status.${prompt}.agent-action.option.available.description`]:
      'Listing stays active. Report data will be removed from your listing',
    [`listing_availability_status.${prompt}.agent-action.option.ongoing-offer.text`]:
      'Ongoing Offer/Transaction',
    [`listing_availability_status.${prompt}.agent-action.option.ongoing-offer.description`]:
      'This status will be visible to users. Listing stays active and you will still receive leads',
    [`listing_availability_status.${prompt}.agent-action.option.sold.text`]: 'Sold',
    [`listing_availability_status.${prompt}.agent-action.option.sold.description`]:
      'Listing will be deactivated and marked as sold',
    [`listing_availability_status.${prompt}.agent-action.option.rented.text`]: 'Rented',
    [`listing_availability_status.${prompt}.agent-action.option.rented.description`]:
      'Listing will be deactivated and marked as rented',
  })),
  ...textsFor(['', '-internal', '-organic'], (source) => ({
    [`listing_availability_status.ongoing-offer${source}.alert.text`]:
      'Is the offer still ongoing?',
    [`listing_availability_status.ongoing-offer${source}.alert.sub-text`]:
      'Please update the status by {date}.',
    [`listing_availability_status.nla-warn${source}.alert.text`]:
      'Is this listing still available?',
    [`listing_availability_status.nla-warn${source}.alert.sub-text`]:
      'Please update the status by {date}, or the listing will be deactivated.',
    [`listing_availability_status.nla-confirm${source}.alert.text`]:
      'This listing was reported as no longer available',
    [`listing_availability_status.nla-confirm${source}.alert.sub-text`]:
      'It will be deactivated on {date} unless you update the status.',
  })),
};

export const listingPerformanceTexts = {
  'listing_performance.screen_title': 'Listing performance',
  'listing_performance.about_ad_products': 'About our products',
  'listing_performance.about_listing_metrics': 'About the numbers',
  'listing_performance.about_these_numbers': 'About these numbers',
  'listing_performance.date_range': 'Date range',
  'listing_performance.fyi': 'The numbers are updated once a day.',
  'listing_performance.impressions': 'Impressions',
  'listing_performance.impressions_info': 'How often your listing was shown in search results.',
  'listing_performance.views': 'Views',
  'listing_performance.views_info': 'How often somebody opened your listing.',
  'listing_performance.leads': 'Leads',
  'listing_performance.leads_info': 'How many people contacted you about your listing.',
  'listing_performance.zippon_pro_zippon_boost_repost': 'Zippon Pro, Zippon, Boost and Repost',
  'listing_performance.zippon_pro_zippon_boost_repost_info':
    'They move your listing up in the search results.',
  'listing_performance.promoted_listing': 'Promoted listing',
  'listing_performance.promoted_listing_info':
    'Shows your listing to more people across the portal.',
  'lpi.tooltip.desc': 'See how your listing performs',
  'lpi.tooltip.desc.0': 'Choose the dates that you want to look at.',
  'lpi.tooltip.desc.1': 'Tap a number to see how it changed.',
  'lpi.tooltip.desc.2': 'Follow your listing and your products from day to day.',
  'lpi.tooltip.desc.3': 'See how your price compares with similar listings.',
  'lpi.feedback_modal.content.title': 'Do these numbers help you?',
  'lpi.feedback_modal.resume_feedback.content.title': 'You have not sent your feedback yet.',
  'lpi.resume_feedback.btn.title': 'Finish feedback',
  price_insights: 'Price insights',
  'price_insights.got_it': 'Got it',
  'price_insights.no_insights_title': 'No price insights yet',
  'price_insights.no_insights_description':
    'There are not enough similar listings to compare with.',
  'price_insights.well_priced_title': 'Your listing is well priced within {area}',
  'price_insights.well_priced_description_multiple':
    'Similar listings ask for {minPrice} to {maxPrice}.',
  'price_insights.well_priced_description_one': 'A similar listing asks for {minPrice}.',
  'price_insights.outperforming_title':
    'Your listing does better than {count} similar ones within {area}',
  'price_insights.outperforming_title_one':
    'Your listing does better than a similar one within {area}',
  'price_insights.outperforming_description_multiple':
    'It gets more {metric}. Similar listings ask for {minPrice} to {maxPrice}.',
  'price_insights.outperforming_description_one':
    'It gets more {metric}. The similar listing asks for {minPrice}.',
  'price_insights.underperforming_title':
    '{count} similar listings within {area} get {percentage}% more {countType}',
  'price_insights.underperforming_title_one':
    'A similar listing within {area} gets {percentage}% more {countType}',
  'price_insights.underperforming_description_multiple':
    'Their prices are lower: {minPrice} to {maxPrice}.',
  'price_insights.underperforming_description_one': 'Its price is lower: {minPrice}.',
  'recommended_actions.title': 'Recommended actions',
  'recommended_actions.card_title': 'Adjust your price',
  'recommended_actions.card_description':
    'A price close to similar listings brings more views and leads.',
  'recommended_actions.button': 'Adjust price',
  'adjust_price_modal.title': 'Adjust price',
  'adjust_price_modal.selling_price': 'Selling price',
  'adjust_price_modal.price': 'Price',
  'adjust_price_modal.priceLabel': 'S$',
  'adjust_price_modal.suggestion': 'Similar listings ask for {priceRange}',
  'adjust_price_modal.error_message': "The price can't be lower than {minPrice}",
  'adjust_price_modal.common_error_message': "This price can't be used. Please try another one.",
  'adjust_price_modal.cancel': 'Cancel',
  'adjust_price_modal.review': 'Review',
  'confirm_adjust_price_modal.back': 'Back',
  'confirm_adjust_price_modal.update': 'Update price',
  'graph_legend.boost': 'Boost',
  'graph_legend.price': 'Price change',
  'graph_legend.promo': 'Promotion',
  'graph_legend.repost': 'Repost',
  'graph_legend.zipponBoostRepost': 'Zippon, Boost, Repost',
  'graph_legend.zipponPro': 'Zippon Pro',
};

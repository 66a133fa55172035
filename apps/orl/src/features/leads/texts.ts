export const leadTexts = {
  lead_management_connected_via: 'Connected via',
  lead_management_enhanced_property_search_enquirer: 'Enquirers',
  lead_management_enhanced_property_search_listing: 'Listings',
  lead_management_enquirer_type: 'Enquirer type',
  lead_management_enquirer_type_agent: 'Agent',
  lead_management_enquirer_type_agent_info_alert:
    'This enquirer is registered as an agent on our portals.',
  lead_management_enquiry_details: 'Enquiry details',
  lead_management_feedback: 'Tell us what you think of these insights.',
  lead_management_history_of_interest: 'History of interest',
  lead_management_insights_disclaimer: 'About these insights',
  lead_management_insights_disclaimer_text:
    'The insights come from what the enquirer did on our portals in the last 90 days.',
  lead_management_interest_shown_history: 'Interest shown',
  lead_management_interest_shown_history_description:
    'Every time this enquirer showed interest in one of your listings.',
  lead_management_last_interest_shown: 'Last interest shown',
  lead_management_lead_details: 'Lead details',
  lead_management_lead_insights: 'Lead insights',
  lead_management_lead_insights_info_alert:
    'What this enquirer looks for, by their searches and enquiries on our portals.',
  lead_management_love_to_hear: 'We would love to hear from you',
  lead_management_no_insights: 'No insights yet',
  lead_management_no_insights_subtitle:
    'They show here once the enquirer has looked at more properties.',
  lead_management_search_no_found_description: 'Try another name, email address or listing.',
  lead_management_search_no_found_title: 'Nothing found',
  lead_management_search_write_more: 'Write at least three characters to search.',
  lead_management_verified_lead: 'Verified lead',
  lead_management_verified_lead_info_description:
    'This enquirer has confirmed their phone number or email address.',
  lead_management_verified_lead_info_title: 'Verified lead',
  lead_management_view_more: 'View more',

  empty_leads_title: 'No leads yet',
  empty_leads_description: 'Enquiries about your listings and your profile show here.',
  filter_result_empty_title: 'No leads match your filters',
  filter_result_empty_desc: 'Change or remove some of the filters.',
  search_result_empty_title: 'No leads found',
  search_result_empty_desc: 'Try another name, email address or listing.',
  leads_agent_listing_reason: 'Enquired about your listing',
  leads_agent_profile_reason: 'Enquired through your profile',
  leads_search_bar_placeholder: 'Search by listing or enquirer',
  no_whatsApp_call_desc: '(no calls)',
  no_active_listing_error: 'This listing is no longer online.',
};

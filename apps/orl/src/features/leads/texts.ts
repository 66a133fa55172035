export const leadTexts = {
  lead_management_connected_via: 'Connected via',
  lead_management_enhanced_property_search_enquirer:
    'Search by name, email address or phone number.',
  lead_management_enhanced_property_search_listing:
    'Search by title, address or number of a listing.',
  lead_management_enquirer_type: 'Enquirer type',
  lead_management_enquirer_type_agent: 'Agent',
  lead_management_enquirer_type_agent_info_alert:
    'This enquirer is registered as an agent on our portals.',
  lead_management_enquiry_details: 'Enquiry details',
  lead_management_feedback: 'Give feedback',
  lead_management_history_of_interest: 'History of interest',
  lead_management_insights_disclaimer:
    'They come from what the enquirer did on our portals in the last 90 days.',
  lead_management_insights_disclaimer_text: 'About these insights: ',
  lead_management_interest_shown_history: 'Interest shown',
  lead_management_interest_shown_history_description:
    'Every time this enquirer showed interest in one of your listings.',
  lead_management_last_interest_shown: 'Last interest shown',
  lead_management_lead_details: 'Lead details',
  lead_management_lead_insights: 'Lead insights',
  lead_management_lead_insights_info_alert:
    'What this enquirer looks for, by their searches and enquiries on our portals.',
  lead_management_love_to_hear: 'We would love to hear from you.',
  lead_management_no_insights: 'No insights yet',
  lead_management_no_insights_subtitle:
    'They show here once the enquirer has looked at more properties.',
  lead_management_search_no_found_description: 'Try another name, email address or listing.',
  lead_management_search_no_found_title: 'Nothing found',
  lead_management_search_write_more: 'Type more to narrow down the results.',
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
  leads_show_all: 'Show all leads',
  leads_agent_listing_reason: 'Enquired about your listing',
  leads_agent_profile_reason: 'Enquired through your profile',
  leads_search_bar_placeholder: 'Search by listing or enquirer',
  leads_new_leads: 'New leads',
  leads_unread_only: 'Unread',
  leads_quick_hot: 'Hot leads',
  leads_quick_consumer: 'Non-agents',
  leads_quick_active: 'Active listings',
  leads_old_inbox: 'Old inbox',
  leads_filters: 'Filters',
  leads_filter_quality: 'Lead quality',
  leads_filter_role: 'Enquirer type',
  leads_filter_source: 'Connected via',
  leads_filter_type: 'Lead type',
  leads_filter_unread: 'Unread leads only',
  leads_filter_remove_all: 'Remove all',
  leads_filter_apply: 'Show leads',

  lead_management_listing: 'Listing {{id}}',
  lead_management_rent: '{{price}} / month',
  lead_management_enquired_listing: 'Enquired listing',
  lead_management_enquired_profile: 'Enquired through your profile',
  lead_management_preview: 'Preview',
  lead_management_view_on_vd: 'View on Vandelo',
  lead_management_view_on_orl: 'View on Orlenta',
  lead_management_quality_hot: 'Hot lead',
  lead_management_quality_warm: 'Warm lead',
  lead_management_quality_cold: 'Cold lead',
  lead_management_quality_new: 'New on our portals',
  lead_management_quality_old: 'Not active lately',
  lead_management_intent: 'Wants to',
  lead_management_intent_sale: 'Sell a property',
  lead_management_intent_buy: 'Buy or rent a property',
  lead_management_searching_since: 'Searching for',
  lead_management_recent_contacts: 'Agents contacted in the last 7 days',
  lead_management_prefers_price: 'Price range',
  lead_management_prefers_location: 'Locations',
  lead_management_prefers_type: 'Property types',
  lead_management_prefers_configuration: 'Rooms',
  lead_management_call: 'Call',
  lead_management_email: 'Email',
  lead_management_whatsapp: 'WhatsApp',
  lead_management_message_listing:
    'Hi, this is {{agent}} from Orlenta. You enquired about {{title}} on {{date}} at {{time}}. How can I help you?',
  lead_management_message_profile:
    'Hi, this is {{agent}} from Orlenta. You contacted me on {{date}} at {{time}}. How can I help you?',
};

type LeadTexts = typeof leadTexts;
declare module '@orl/base/texts/t' {
  interface Texts extends LeadTexts {}
}

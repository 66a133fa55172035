export const LEAD_MANAGEMENT_MAIN_PAGE_CTA = 'lead_management_main_page_cta';
export const LEAD_MANAGEMENT_CONTACT_NOW = 'lead_management_contact_now';
export const LEAD_MANAGEMENT_DETAILS_CTA = 'lead_management_details_cta';
export const LEAD_MANAGEMENT_DETAILS_OTHER_CTA = 'lead_management_details_other_cta';
export const LEAD_MANAGEMENT_FILTER_SEARCH = 'lead_management_filter_search';
export const LEAD_MANAGEMENT_GENERATE_LINK_CLICK = 'lead_management_generate_link_click';

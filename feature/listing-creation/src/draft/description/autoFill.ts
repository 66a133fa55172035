// What the agent can ask of the texts that AI writes: the keys of the options, in their order.
export const AUTO_FILL_V2_TONE_OPTION_KEYS = [
  'auto_fill_v2_tone_professional',
  'auto_fill_v2_tone_luxury',
  'auto_fill_v2_tone_persuasive',
  'auto_fill_v2_tone_lifestyle',
  'auto_fill_v2_tone_energetic',
  'auto_fill_v2_tone_funny',
] as const;
export const AUTO_FILL_V2_CONTENT_FORMAT_OPTION_KEYS = [
  'auto_fill_v2_format_paragraph_bullet',
  'auto_fill_v2_format_paragraph_only',
  'auto_fill_v2_format_bullet_only',
] as const;
export const AUTO_FILL_V2_ADDITIONAL_HINT_OPTION_KEYS = [
  'auto_fill_v2_hint_nearby_schools',
  'auto_fill_v2_hint_unique_features',
  'auto_fill_v2_hint_family_friendliness',
  'auto_fill_v2_hint_proximity_mrt',
  'auto_fill_v2_hint_highway_access',
  'auto_fill_v2_hint_nearby_amenities',
] as const;

/** What the agent reads meanwhile, one after the other. */
export const AUTO_FILL_V2_LOADING_MESSAGE_KEYS = [
  'auto_fill_v2_loading_thinking',
  'auto_fill_v2_loading_understanding',
  'auto_fill_v2_loading_headline',
  'auto_fill_v2_loading_description',
  'auto_fill_v2_loading_features',
  'auto_fill_v2_loading_tone',
  'auto_fill_v2_loading_formatting',
  'auto_fill_v2_loading_quality',
  'auto_fill_v2_loading_final_checks',
  'auto_fill_v2_loading_finalizing',
  'auto_fill_v2_loading_almost_done',
] as const;
export const AUTO_FILL_V2_LOADING_MESSAGE_ROTATION_MS = 2500;

export const AUTO_FILL_V2_ANALYTICS_ACTION = {
  clickAiDescriptionsTryItNow: 'click_ai_descriptions_try_it_now',
  clickAiDescriptionsGenerate: 'click_ai_descriptions_generate',
  clickAiDescriptionsSelectTags: 'click_ai_descriptions_select_tags',
  clickAiDescriptionsEditHint: 'click_ai_descriptions_edit_hint',
  clickAiDescriptionsApply: 'click_ai_descriptions_apply',
} as const;

export const en = {
  reference_note: 'Reference note',
  reference_note_help: 'Only you see this.',
  headline: 'Headline',
  listing_description: 'Description',
  in_thai: 'in Thai',
  in_english: 'in English',
  required: 'required',

  tips: 'Tips',
  done: 'Done',
  headline_tooltip_description:
    'Say what stands out in a few words: the place, the size, the view or the station around the corner.',
  good_headline_example: 'Good headlines:',
  headline_examples: 'Corner unit with a sea view\nQuiet family home close to good schools',
  description_tooltip_description:
    'Describe the rooms, the view and the neighbourhood, and what is special about them. Leave out your phone number: buyers see it next to the listing.',

  word_count: 'Words: {{count}} (at least {{minimum}})',
  description_word_count_modal_title: 'At least {{count}} words',
  description_word_count_modal_description:
    'Buyers look longer at listings that tell them something, and ask more often.',
  requirement: 'What is needed',
  word_count_requirement: 'A description of at least {{count}} words',

  ai_video_note_title: 'Get a video made by AI',
  ai_video_note_description:
    'AI can make a video of your photos. For a good one, write a description of at least {{characters}} characters, then ask for the video in the gallery.',

  disclaimer: 'Good to know',
  disclaimer_description:
    'Your listing can appear on {{market}}, too. AI writes a headline and a description of its own for it when you save.',

  other_portal_texts: '{{market}} has texts of its own. You can change them on its tab.',

  ai_generation_title: 'Write it with AI',
  ai_generation_description:
    'AI writes the headline and the description from what you have entered so far.',
  ai_generation_unavailable: 'AI cannot be reached now. You can write the texts yourself.',
  ai_generation_error: 'The text was not written. Check your connection and try again.',
  auto_fill: 'Write the texts',
  writing: 'Writing…',
  rewrite: 'Write them again',
  attempts_this_month: '{{remaining}} of {{total}} left this month',

  auto_fill_v2_description: 'Choose the tone and what to mention, and AI writes the texts.',
  auto_fill_v2_try: 'Try it now',
  auto_fill_v2_optional: '(optional)',
  auto_fill_v2_tone: 'Tone',
  auto_fill_v2_format: 'Format',
  auto_fill_v2_hints: 'What to mention',
  auto_fill_v2_hints_description: 'Choose from these, or say it in your own words.',
  auto_fill_v2_hint_placeholder: 'For example: renovated last year',
  auto_fill_v2_refine: 'Make it better',
  auto_fill_v2_generate: 'Write the texts',
  auto_fill_v2_generate_again: 'Write again',
  auto_fill_v2_apply: 'Use these',
};

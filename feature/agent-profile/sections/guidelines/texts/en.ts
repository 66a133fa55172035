/**
 * English wording of the content guidelines and of the terms. Adding a text here does not show it:
 * ContentMediaGuidelines and TermsAndConditions list the keys of their rules one by one. The rules
 * of one page must differ from each other, since their text is also their React key.
 */
export const en = {
  content_media_guidelines_title: 'Content and media guidelines',
  content_media_guidelines_own: 'Use photos, videos and texts that you made or may use.',
  content_media_guidelines_true:
    'Show properties and people as they are. Do not alter a picture so that it misleads.',
  content_media_guidelines_contact:
    'Leave contact details, web addresses and QR codes out. Your profile has its own buttons for them.',
  content_media_guidelines_respect:
    'Nothing may insult or exclude anyone for origin, religion, sex, age or disability.',
  content_media_guidelines_quality:
    'Choose sharp pictures without frames, logos or writing of other portals.',
  content_media_guidelines_removal:
    'What does not keep to these guidelines is hidden or removed from your profile.',
  terms_title: 'Terms and conditions',
  terms_right: 'You confirm that you may publish what you add to your profile.',
  terms_use: 'The portal may show it to visitors, also in search results and advertisements.',
  terms_duty: 'You answer for what you publish, and keep it true and up to date.',
  terms_removal: 'The portal may remove what breaks the law or the content and media guidelines.',
};

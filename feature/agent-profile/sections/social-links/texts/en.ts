export const en = {
  social_link_website: 'Website',
  event_redirection_title: 'You are leaving Deskora',
  event_redirection_description: 'This link opens outside the app in a moment.',
};

/** What is filled in or pressed, and a text of the page that opens then. */
type Step = [name: string, shows?: string];

/** What is written into fields, by their names. */
export const entries: Record<string, string> = {
  'User name or email': 'mei@deskora.example',
  Email: 'farah@deskora.example',
  Password: 'deskora',
};

/** The tabs of both brands, and what agents open most. */
export const walks: Record<'sg' | 'orl', Step[]> = {
  sg: [
    ['User name or email'],
    ['Password'],
    ['Log in', 'My listings'],
    ['Listings', 'Select listings'],
    ['Performance', 'Listing health'],
    ['Back'],
    ['Leads', 'Jun Hao Ho'],
    ['Jun Hao Ho', 'What they told you'],
    ['Back'],
    ['Apexa', 'My Bookings'],
    ['Tools', 'Canvasser'],
    ['Watchlists', 'Create watchlist'],
    ['Back'],
    ['Insights'],
    ['Home'],
    ['Account', 'Credit usage'],
    ['Edit profile', 'Featured review'],
    ['Back'],
    ['New listing', 'Open to co-broking'],
  ],
  orl: [
    ['Log in', 'Email'],
    ['Email'],
    ['Password'],
    ['Log in', 'Your account manager'],
    ['Listings'],
    ['Notifications'],
    ['Leads', 'Hot leads'],
    ['Kavitha Hassan', 'Enquiry details'],
    ['Back'],
    ['menu', 'Insights'],
    ['Insights', 'Listing report'],
    ['Listing report', 'All Listings'],
  ],
};

/** What differs between the four builds, wherever their services are. */
const profiles = {
  sg: { COUNTRY: 'sg', LOCALE: 'en', SCOPE: 'sg', APP_NAME: 'Deskora' },
  my: { COUNTRY: 'my', LOCALE: 'en', SCOPE: 'my', APP_NAME: 'Deskora' },
  th: { COUNTRY: 'th', LOCALE: 'th', SCOPE: 'th', APP_NAME: 'Deskora' },
  orl: { COUNTRY: 'my', LOCALE: 'en', SCOPE: 'my', APP_NAME: 'Deskora' },
};

/** The client credentials that the sandbox accepts. Real ones come from the environment. */
const sandboxClients = {
  sg: {
    CLIENT_ID: '5b0c1d8e-2f3a-4c6b-9d7e-0a1b2c3d4e01',
    CLIENT_SECRET: 'sandbox0sg'.padEnd(79, '0'),
  },
  my: {
    CLIENT_ID: '5b0c1d8e-2f3a-4c6b-9d7e-0a1b2c3d4e02',
    CLIENT_SECRET: 'sandbox0my'.padEnd(79, '0'),
  },
  th: {
    CLIENT_ID: '5b0c1d8e-2f3a-4c6b-9d7e-0a1b2c3d4e03',
    CLIENT_SECRET: 'sandbox0th'.padEnd(79, '0'),
  },
  orl: {
    CLIENT_ID: '5b0c1d8e-2f3a-4c6b-9d7e-0a1b2c3d4e04',
    CLIENT_SECRET: 'sandbox0orl'.padEnd(64, '0'),
  },
};

module.exports = { profiles, sandboxClients };

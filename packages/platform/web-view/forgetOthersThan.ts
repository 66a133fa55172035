/**
 * To run before a page: a phone forgets cookies at a logout, and not what pages have stored, an incognito
 * view of Android no more than others. The next agent begins without it.
 */
export const forgetOthersThan = (agentId: unknown) => `(() => {
  try {
    const agent = ${JSON.stringify(String(agentId))};
    if (localStorage.getItem('deskora-agent') === agent) return;
    localStorage.clear();
    sessionStorage.clear();
    localStorage.setItem('deskora-agent', agent);
  } catch {} // a page without storage
})();
true;`;
